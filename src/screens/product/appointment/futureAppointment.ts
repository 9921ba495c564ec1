import { isEmptyObject } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { openRecord, record, type Shaped, text } from '@/core/shape';
import { futureAppointment as nextAppointment, type PendingOrderAppointment } from '@/stores/appointments';

export const futureAppointment = openRecord({
  ...nextAppointment.fields,
  /** Right after a booking. */
  data: record({ schedule_token: text, id: text }),
});
type Answer = Shaped<typeof futureAppointment>;

/** The next appointment, told as a booked one also when an order is waiting for it. */
export type IFutureAppointment = Answer & { readonly futureAppointmentAvailable: boolean };

function asBooked({ resources = {} }: Answer, pending: PendingOrderAppointment) {
  const { appointmentDate: date = '', slotStartTime: time = '', slotEndTime = '' } = pending;
  const { scheduleToken = '', appointmentId = '', category = 'Hair', source = 'O', type = '' } = pending;
  return {
    futureAppointmentAvailable: false,
    scheduledAppointAvailable: true,
    appointmentDetails: { date, time, slotEndTime },
    scheduleToken,
    appointmentId,
    category,
    source,
    type,
    showReschedule: true,
    imageUploaded: pending.imageUploaded ?? 0,
    resources,
    pendingOrderAppointmentAvailable: true,
    pendingOrderAppointment: pending,
  };
}

/** A booked appointment comes before one that an order is waiting for. */
function appointmentIn(answer: Answer): IFutureAppointment | undefined {
  if (answer.scheduledAppointAvailable) return { ...answer, futureAppointmentAvailable: true };
  const pending = answer.pendingOrderAppointmentAvailable && answer.pendingOrderAppointment;
  return pending && !isEmptyObject(pending) ? asBooked(answer, pending) : undefined;
}

/** What the cards of an appointment show. */
const detailsOf = (appointment: IFutureAppointment, { appointmentDetailsCard = {} }: Answer) => ({
  category: [appointment.category ?? 'hair'],
  appointmentSource: appointment.source ?? 'DA',
  appointmentDate: appointment.appointmentDetails?.date ?? '',
  appointmentTime: appointment.appointmentDetails?.time ?? '',
  appointmentType: appointment.type ?? '',
  showReschedule: appointment.showReschedule ?? false,
  appointmentExists: Boolean(appointment.appointmentDetails?.date),
  apptBookedCardRes: appointment.resources ?? {},
  appointmentDetailsCard,
});
export type IAppointmentCardDetails = ReturnType<typeof detailsOf>;

/** Nothing for a customer without an appointment. */
export async function fetchFutureAppointment() {
  const answer = futureAppointment((await fetchResource(API_URL.FUTURE_APPOINTMENT_DETAILS)).data);
  const appointment = answer && appointmentIn(answer);
  return appointment && { appointment, details: detailsOf(appointment, answer) };
}
