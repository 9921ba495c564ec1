/*
 * Sends the analytics events for seeing, rescheduling and confirming the appointment of a pending
 * order. The senders sit in one object outside the hook, which returns it unchanged, so they keep
 * their identity across renders and can be named as dependencies of effects.
 */
import { analytics, EVENT_MAP } from '@/utils/analytics';

export interface IChosenSlot {
  date?: string;
  time?: string;
  /** Its name, such as "Morning". */
  slot?: string;
}

/**
 * A missing field leaves a gap but keeps its commas: a date of "3 March" and a slot of "Morning"
 * without a time give "3 March, , Morning".
 */
export const slotText = ({ date = '', time = '', slot = '' }: IChosenSlot = {}): string => `${date}, ${time}, ${slot}`;

const REPORTS = {
  actions: {
    onPendingAppointmentVisible: (appointmentId: string, Category: string, Status: string) =>
      analytics.trigger(EVENT_MAP.PENDING_ORDER_APPOINTMENT_SEEN, {
        'Appointment id': appointmentId,
        Category,
        Status,
      }),
    onRescheduleSeen: (appointmentId: string, Category: string, Status: string) =>
      analytics.trigger(EVENT_MAP.PENDING_ORDER_RESCHEDULE_SEEN, { 'Appointment id': appointmentId, Category, Status }),
    onRescheduleSubmit: (Category: string, Language: string, IA: boolean, chosen?: IChosenSlot) =>
      analytics.trigger(EVENT_MAP.PENDING_ORDER_RESCHEDULE_SUBMIT, { slot: slotText(chosen), Category, Language, IA }),
    // Unlike the submit event, it takes date and slot as plain texts and leaves out the time.
    onRescheduleConfirm: (Category: string, Language: string, IA: boolean, date: string, slot: string) =>
      // The reports know this one with two blanks.
      analytics.trigger(EVENT_MAP.PENDING_ORDER_RESCHEDULE_CONFIRM, {
        Category,
        Language,
        IA,
        slot: `${date},  ${slot}`,
      }),
  },
};

/** Reports what becomes of an appointment that an order is waiting for. */
export const usePendingAppointmentAnalytics = (): typeof REPORTS => REPORTS;
