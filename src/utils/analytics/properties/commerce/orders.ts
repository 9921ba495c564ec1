import type { PropertyBuilder } from '../types';
import { context, number, orElse, properties, text } from '../vocabulary';
import { firstFilled } from './readers';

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

const appointment = properties({
  appointmentID: orElse(firstFilled(context('appointmentId'), context('appointmentDetailsData.appointmentId')), ''),
});

export const processAppointmentID: PropertyBuilder<object> = (data, dataLayer) => ({
  ...data,
  ...appointment(data, dataLayer),
});

/** Adds who sent the password. */
const provider = properties({ a: context('aprovider', '') });

interface OTPVerified {
  readonly Source?: string;
  readonly 'Logged In from'?: string;
  readonly 'Checkout Type'?: string;
}

export const processOTPVerified: PropertyBuilder<OTPVerified> = (data, dataLayer) => ({
  ...data,
  ...provider(data, dataLayer),
});
