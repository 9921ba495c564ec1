import { newAppointments } from '../../appointments.ts';
import { sampleAppointments } from '../../data/consulting/appointments.ts';
import type { Feature } from '../../site.ts';
import { booking } from './booking.ts';
import { consultHome } from './consultHome.ts';
import { futureAppointment } from './futureAppointment.ts';
import { prescriptionChecks } from './prescriptionChecks.ts';
import { prescriptionFiles } from './prescriptionFiles.ts';

/** Consultations with the doctors. */
export const appointments: Feature = (site) => {
  for (const sample of sampleAppointments(site.brand)) site.shared(newAppointments).add(sample);
  for (const part of [booking, consultHome, prescriptionFiles, futureAppointment, prescriptionChecks]) part(site);
};
