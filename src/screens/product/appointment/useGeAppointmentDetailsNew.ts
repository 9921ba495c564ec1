/*
 * Looks up the customer's next appointment and hands the result on twice: the card's details go
 * into the hook's state, the appointment itself to the caller through the promise. The loading
 * flag spans the whole lookup, and a failure is passed to `apiErrorToastAndEvent` instead of
 * rejecting.
 */
import { useState } from 'react';

import { usePendingAppointmentAnalytics } from '@/stores/appointments';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchFutureAppointment, type IAppointmentCardDetails, type IFutureAppointment } from './futureAppointment';

interface IOutcome {
  appointmentData: { data?: IFutureAppointment };
}

/** The customer's next appointment, be it booked or awaited by an order. */
export function useGeAppointmentDetailsNew() {
  const [details, setDetails] = useState<Partial<IAppointmentCardDetails>>({});
  const [isFutureAppointmentLoading, setIsLoading] = useState(false);
  const { onPendingAppointmentVisible } = usePendingAppointmentAnalytics().actions;

  async function load(): Promise<IOutcome> {
    const found = await fetchFutureAppointment();
    // Finding nothing is an outcome of its own, distinct from the undefined of a failure;
    // `details` keeps its earlier values.
    if (!found) return { appointmentData: {} };
    setDetails(found.details);
    const {
      futureAppointmentAvailable,
      appointmentId = '',
      category = '',
      pendingOrderAppointment,
    } = found.appointment;
    // Reported on each lookup that finds such an appointment, not once per screen.
    if (!futureAppointmentAvailable) {
      onPendingAppointmentVisible(appointmentId, category, pendingOrderAppointment?.appointmentStatus ?? '');
    }
    return { appointmentData: { data: found.appointment } };
  }

  /** Resolves to nothing after a failure. */
  function handleGetAppointmentDetails(): Promise<IOutcome | undefined> {
    setIsLoading(true);
    return load()
      .catch((error: unknown) => {
        apiErrorToastAndEvent({ error });
        return undefined;
      })
      .finally(() => setIsLoading(false));
  }

  return { state: { ...details, isFutureAppointmentLoading }, actions: { handleGetAppointmentDetails } };
}
