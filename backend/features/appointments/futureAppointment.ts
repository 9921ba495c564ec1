/*
 * Tells a visitor which appointments lie ahead, in two groups by `source`: 'DA' fills the top
 * level of the answer, 'O' a nested object for an appointment that hangs on an order. Both are
 * built on the same basic fields, and a flag beside each says whether it is there.
 */
import type { Sent } from '@/core/shape';
import type { futureAppointment as shape } from '@/stores/appointments';

import { ok } from '../../answers.ts';
import { type Appointment, newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { titleOfField } from '../../data/consulting/doctors.ts';
import type { Feature } from '../../site.ts';

/**
 * Only the first category is shown, so the list must hold at least one.
 */
const basicsOf = ({ appointmentId, scheduleToken, categories, source, immediate, stage }: Appointment) => ({
  appointmentId,
  scheduleToken,
  category: titleOfField(categories[0]!).toLowerCase(),
  source,
  type: immediate ? 'IA' : 'UPCOMING_APPOINTMENT',
  imageUploaded: stage === 'IMAGE_UPLOAD_COMPLETED',
});

/**
 * An immediate call has no slot to move, so it gets no reschedule button.
 */
function asScheduled(appointment: Appointment) {
  const { date, slot, doctor, language, immediate } = appointment;
  return {
    ...basicsOf(appointment),
    showReschedule: !immediate,
    appointmentDetails: { date, time: slot },
    resources: { titleRes: 'You are booked', infoRes: `${doctor} will call you`, backgroundRes: '', uploadRes: '' },
    appointmentDetailsCard: { title: 'Appointment Details', doctor, language, date, time: slot },
  };
}

function asPending(appointment: Appointment) {
  const [slotStartTime, slotEndTime] = appointment.slot.split('-');
  const when = { appointmentDate: appointment.date, slotStartTime, slotEndTime };
  return { ...basicsOf(appointment), ...when, appointmentStatus: 'PENDING' };
}

export const futureAppointment: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);

  api.get('/consult/future-appointment', (c) => {
    // The route has no login guard, so `whoAsks` may find nobody, and the lookup must still get a
    // text.
    const own = appointments.of(customers.whoAsks(c)?.id ?? '');
    if (own.length === 0) return ok(c, {});
    // `find` takes the first match of each source; further appointments from the same source don't
    // show.
    const scheduled = own.find(({ source }) => source === 'DA');
    const pending = own.find(({ source }) => source === 'O');
    return ok(c, {
      scheduledAppointAvailable: Boolean(scheduled),
      ...(scheduled && asScheduled(scheduled)),
      pendingOrderAppointmentAvailable: Boolean(pending),
      pendingOrderAppointment: pending ? asPending(pending) : {},
    } satisfies Sent<typeof shape>);
  });
};
