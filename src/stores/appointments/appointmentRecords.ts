import { anyRecord, either, filledText, flag, number, openRecord, orElse, type Shaped, text } from '@/core/shape';

const textOrNone = orElse(text, '');
const flagOrCount = either(flag, number);

export const pendingOrderAppointment = openRecord({
  appointmentDate: text,
  slotStartTime: text,
  slotEndTime: text,
  appointmentId: text,
  category: text,
  source: text,
  type: text,
  imageUploaded: flagOrCount,
  scheduleToken: text,
  appointmentStatus: text,
});
export type PendingOrderAppointment = Shaped<typeof pendingOrderAppointment>;

/** The customer's next appointment. It may be empty. */
export const futureAppointment = openRecord({
  /** One is booked; the fields beside this one describe it. */
  scheduledAppointAvailable: orElse(flag, false),
  appointmentDetails: openRecord({ date: textOrNone, time: textOrNone }),
  appointmentId: text,
  scheduleToken: text,
  category: filledText,
  /** Where it was booked: "DA", or "O" with an order. */
  source: filledText,
  /** "IA" for a call right away. */
  type: text,
  showReschedule: flag,
  imageUploaded: flagOrCount,
  resources: anyRecord,
  appointmentDetailsCard: anyRecord,
  /** An order is waiting for one. */
  pendingOrderAppointmentAvailable: flag,
  pendingOrderAppointment,
});
export type FutureAppointment = Shaped<typeof futureAppointment>;

/** Also without an appointment there may be details, which are then empty. */
export const hasAppointmentDetails = (future?: FutureAppointment | null): boolean =>
  Object.values(future?.appointmentDetails ?? {}).some(Boolean);

/** What the back end tells of an appointment that it has just booked or moved. */
export const bookedAppointment = openRecord({
  id: text,
  schedule_token: text,
  appointmentDate: text,
  slotStartTime: text,
  slotEndTime: text,
});
export type BookedAppointment = Shaped<typeof bookedAppointment>;
