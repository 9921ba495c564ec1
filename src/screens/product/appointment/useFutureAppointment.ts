/*
 * Copies the appointment out of each successful lookup into state of its own, which callers
 * refresh by calling the returned function.
 */
import { useState } from 'react';

import type { IFutureAppointment } from './futureAppointment';
import { useGeAppointmentDetailsNew } from './useGeAppointmentDetailsNew';

/** Keeps the appointment that the page last found. */
export function useFutureAppointment() {
  const { handleGetAppointmentDetails } = useGeAppointmentDetailsNew().actions;
  const [appointmentDetails, setAppointmentDetails] = useState<IFutureAppointment>();

  async function getFutureappointmentDetails(): Promise<void> {
    const outcome = await handleGetAppointmentDetails();
    // A failed lookup leaves the last appointment in place, while one that finds none clears it.
    if (outcome) setAppointmentDetails(outcome.appointmentData.data);
  }
  return { appointmentDetails, getFutureappointmentDetails };
}
