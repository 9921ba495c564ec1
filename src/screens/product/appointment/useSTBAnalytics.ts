/*
 * Builds the analytics payloads for booking a consultation from a product's page. The product
 * facts in `about` go into each event, `booking` adds the kind and the slot, and each action adds
 * what its own step knows. An error response is first cut down to its status and one message.
 */
import { use } from 'react';

import { number, record, text } from '@/core/shape';
import { IAContext, type IChosenSlot, slotText } from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { IBaseProduct } from '@/utils/product';

const response = record({ status: number, message: text, data: record({ message: text }) });

/** The whole response would bring its request along, and with it the customer's login. */
function reportable(errorResponse: unknown) {
  // A response that yields no record gives an empty object, so both fields are reported as
  // undefined instead of throwing.
  const { status, message, data } = response(errorResponse) ?? {};
  // The nested message comes first: { message: 'Failed', data: { message: 'Slot taken' } } is
  // reported as 'Slot taken'.
  return { status, message: data?.message ?? message };
}

/** Reports the steps of booking a consultation by a swipe on a product's page. */
export function useSTBAnalytics(product?: IBaseProduct) {
  const { isIAAvailable } = use(IAContext).state;
  const about = {
    'Product Name': product?.title,
    'Product id': product?.urlKey,
    Category: product?.category,
    Page: 'PDP',
  };
  const booking = (isInstant: boolean, slot?: IChosenSlot) => ({
    ...about,
    'IA Booked': isInstant,
    'Slot selected': slotText(slot),
  });

  return {
    actions: {
      // No slot or kind of booking is reported at this step, just whether `isIAAvailable` holds.
      onSwipeConsultation: () =>
        analytics.trigger(EVENT_MAP.SWIPE_CONSULTATION, { ...about, 'IA available': isIAAvailable }),
      onSwipeConsultationSubmit: (isInstant: boolean, slot?: IChosenSlot) =>
        analytics.trigger(EVENT_MAP.SWIPE_CONSULTATION_SUBMIT, booking(isInstant, slot)),
      onSwipeConsultationBooked: (isInstant: boolean, slot?: IChosenSlot, appointmentId?: string) =>
        analytics.trigger(EVENT_MAP.SWIPE_CONSULTATION_BOOKED, {
          ...booking(isInstant, slot),
          'Appointment ID': appointmentId,
        }),
      onSwipeConsultationBookedError: (isInstant: boolean, slot?: IChosenSlot, errorResponse?: unknown) =>
        analytics.trigger(EVENT_MAP.SWIPE_APPOINMENT_ERROR, {
          ...booking(isInstant, slot),
          'Error response': reportable(errorResponse),
        }),
    },
  };
}
