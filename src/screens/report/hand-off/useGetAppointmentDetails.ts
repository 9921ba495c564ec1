/*
 * Posts for the appointment's details and keeps them with a loading and an error flag. The answer
 * has to fit the `appointment` shape before it is stored.
 */
import { useCallback, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { openRecord, type Shaped, text } from '@/core/shape';

export const appointment = openRecord({
  category: text,
  /** "Monday, 05 January 26" */
  date: text,
  /** "10:00 AM-10:10 AM" */
  time: text,
});

export function useGetAppointmentDetails() {
  const [appointmentDetails, setAppointmentDetails] = useState<Shaped<typeof appointment> | null>(null);
  const [isAppointmentDataLoading, setIsLoading] = useState(false);
  const [isError, setIsError] = useState(false);

  // Owners run it from effects that depend on it.
  const getAppointmentDetails = useCallback(async (body: object) => {
    setIsLoading(true);
    // The catch turns a failed request into no answer, so the steps below still run and the
    // loading flag is cleared.
    const answer = await postResource(API_URL.FETCH_APPOINTMENT_DETAILS, body).catch(() => setIsError(true));
    const found = appointment(answer?.data);
    // An answer that doesn't fit leaves the earlier details in place.
    if (found) setAppointmentDetails(found);
    setIsLoading(false);
  }, []);

  return [{ appointmentDetails, isAppointmentDataLoading, isError }, { getAppointmentDetails }] as const;
}
