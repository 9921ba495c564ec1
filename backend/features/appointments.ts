import { ok } from '../answers.ts';
import { newAppointments } from '../appointments.ts';
import { newCustomers } from '../customers.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

export const appointments: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const booked = shared(newAppointments);

  api.get('/consult/future-appointment', (c) => {
    const appointment = booked.get(customers.whoAsks(c)?.id ?? '');
    if (!appointment) return ok(c, {});
    const { category, appointmentId, date, time } = appointment;
    return ok(c, {
      category,
      appointmentId,
      scheduledAppointAvailable: true,
      scheduleToken: `schedule-${appointmentId}`,
      source: 'DA',
      type: 'UPCOMING_APPOINTMENT',
      showReschedule: true,
      appointmentDetails: { date, time },
      resources: {},
    });
  });

  api.post('/consult/cancel', customers.only, record, (c) => {
    const { id } = c.get('customer');
    const { patientId, appointmentId } = c.req.valid('json');
    const isTheirs = patientId === id && booked.get(id)?.appointmentId === appointmentId;
    return ok(c, { status: isTheirs && booked.delete(id) });
  });
};
