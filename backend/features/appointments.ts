import { newAppointments } from '../appointments.ts';
import { sampleAppointments } from '../data/appointments.ts';
import type { Feature } from '../site.ts';
import { booking } from './appointments/booking.ts';
import { futureAppointment } from './appointments/futureAppointment.ts';
import { prescriptionChecks } from './appointments/prescriptionChecks.ts';

/** Consultations with the doctors. */
export const appointments: Feature = (site) => {
  for (const sample of sampleAppointments(site.brand)) site.shared(newAppointments).add(sample);
  for (const part of [booking, futureAppointment, prescriptionChecks]) part(site);
};
