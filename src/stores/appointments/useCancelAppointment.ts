import { useMutation } from '@tanstack/react-query';

import type { IAnswer } from '@/core/http';
import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { CANCELLING_REFUSED_MESSAGE } from './consultFailures';
import { requestCancellation } from './consultRequests';

interface ICancellation {
  /** Names the appointment. */
  payload?: { appointmentId?: string };
  /** Called when the appointment is cancelled. */
  onHandleCancelAppointment: (answer: IAnswer) => void;
}

/** Cancels an appointment. A customer whose doctor still waits for them hears of it. */
export function useCancelAppointment({ payload, onHandleCancelAppointment }: ICancellation) {
  const patientId = useRawUserStore(({ user }) => user.id);
  const { mutate, isPending } = useMutation({
    mutationFn: () => requestCancellation({ patientId, ...payload }),
    onSuccess({ kind, answer }) {
      if (kind === 'accepted') onHandleCancelAppointment(answer);
      else toast('warning', CANCELLING_REFUSED_MESSAGE);
    },
    onError: (error) => apiErrorToastAndEvent({ error, showToast: true, toastMsg: CANCELLING_REFUSED_MESSAGE }),
  });
  return { handleCancelAppointment: () => mutate(), isLoading: isPending };
}
