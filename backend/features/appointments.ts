import { newAppointments } from '../appointments.ts';
import { sampleAppointments } from '../data/appointments.ts';
import type { Feature } from '../site.ts';
import { booking } from './appointments/booking.ts';
import { consultHome } from './appointments/consultHome.ts';
import { futureAppointment } from './appointments/futureAppointment.ts';
import { prescriptionChecks } from './appointments/prescriptionChecks.ts';
import { prescriptionFiles } from './appointments/prescriptionFiles.ts';

/** Consultations with the doctors. */
export const appointments: Feature = (site) => {
  for (const sample of sampleAppointments(site.brand)) site.shared(newAppointments).add(sample);
  for (const part of [booking, consultHome, prescriptionFiles, futureAppointment, prescriptionChecks]) part(site);
};
