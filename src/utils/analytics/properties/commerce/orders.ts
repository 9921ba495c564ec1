/*
 * Builds the properties of events about cancelled orders, appointments and one-time passwords. The
 * two cancel events pick and rename single fields. The other two builders pass the event's data on
 * whole and add one value from the data layer.
 */
import get from 'es-toolkit/compat/get';

import type { PropertyBuilder } from '../types';
import { number, orElse, properties, text } from '../vocabulary';

/**
 * A missing or empty text becomes '-', as with an order cancelled without a comment.
 */
export const processCancelOrder = properties({
  orderNo: orElse(number('order_no'), '-'),
  Reason: orElse(text('user_reason'), '-'),
  Comment: orElse(text('user_comment'), '-'),
  refundSource: orElse(text('type'), '-'),
  paymentMethod: orElse(text('payment_method'), '-'),
});

export const processCancelOrderClickedWalletPoints = properties({
  orderNo: number('orderNo', ''),
  optionClicked: text('option_clicked', ''),
});

interface AppointmentEvent {
  readonly Source?: string;
  readonly cart_products?: string;
  readonly cart_product_ids?: string;
  readonly cart_value?: unknown;
  readonly Category?: string;
  readonly Language?: string;
  readonly IA?: boolean;
  readonly Slot_Selected?: string;
}

/**
 * Set after the spread, the id from the data layer wins over one in `data`: first `appointmentId`,
 * then the one in the appointment's details, else ''.
 */
export const processAppointmentID: PropertyBuilder<AppointmentEvent> = (data, dataLayer) => ({
  ...data,
  appointmentID: dataLayer.appointmentId || get(dataLayer, 'appointmentDetailsData.appointmentId') || '',
});

interface OTPVerified {
  /** An empty record when nobody named one. */
  readonly Source?: string | object;
  readonly 'Logged In from'?: string;
  readonly 'Checkout Type'?: string;
}

export const processOTPVerified: PropertyBuilder<OTPVerified> = (data, dataLayer) => ({
  ...data,
  a: get(dataLayer, 'aprovider', ''),
});
