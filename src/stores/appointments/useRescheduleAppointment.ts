import { useCallback, useState } from 'react';

import { moveAppointment } from './appointmentChanges';
import type { BookedAppointment } from './appointmentRecords';
import type { BookingAttempt } from './consultFailures';
import type { RescheduleAppointmentRequest } from './consultRequests';

/** Moves an appointment for the booking sheet. Its data only ever tells of a move that the back end has made. */
export function useRescheduleAppointment() {
  const [rescheduleAppointmentData, setData] = useState<BookedAppointment>();
  const [isRescheduleInProgress, setIsInProgress] = useState(false);

  // Owners run both from effects that depend on them.
  const rescheduleAppointment = useCallback(async (body: RescheduleAppointmentRequest): Promise<BookingAttempt> => {
    setIsInProgress(true);
    const attempt = await moveAppointment(body);
    if (attempt.kind === 'accepted') setData(attempt.appointment);
    setIsInProgress(false);
    return attempt;
  }, []);
  const resetRescheduleAppointmentData = useCallback(() => setData(undefined), []);

  return [
    { isRescheduleInProgress, rescheduleAppointmentData },
    { rescheduleAppointment, resetRescheduleAppointmentData },
  ] as const;
}
