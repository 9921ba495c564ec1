/*
 * Looks up the next appointment and keeps the latest answer through `useLatestAnswer`. A failure
 * goes to `reportConsultFailure` along with the caller's choice about a toast, and the outcome is
 * also returned to the caller.
 */
import { useCallback } from 'react';

import { API_URL } from '@/config/apiUrl';
import { LOOK_UP } from '@/session/changes';
import { analytics } from '@/utils/analytics';

import type { FutureAppointment } from './appointmentRecords';
import { reportConsultFailure } from './consultFailures';
import { requestFutureAppointment } from './consultRequests';
import { useLatestAnswer } from './useLatestAnswer';

/** The customer's next appointment. */
export function useFutureAppointments() {
  const { data, isLoading, ask } = useLatestAnswer<FutureAppointment>();

  // Owners run it from effects that depend on it.
  const checkFutureAppointments = useCallback(
    async ({ showToast = true } = {}) => {
      const asked = await ask(requestFutureAppointment(LOOK_UP), (error) =>
        reportConsultFailure({ error, api: API_URL.FUTURE_APPOINTMENT_DETAILS, showToast }),
      );
      // An answer that a newer call has overtaken is reported too, since `ask` returns its outcome
      // whether or not it was stored.
      if (asked.kind === 'answered' && asked.data?.appointmentId) analytics.trigger('futureAppointment', asked.data);
      return asked;
    },
    [ask],
  );

  return [{ futureAppointmentData: data, loadingFutureAppointments: isLoading }, { checkFutureAppointments }] as const;
}
