import { useMutation } from '@tanstack/react-query';
import get from 'es-toolkit/compat/get';

import { API_URL } from '@/config/apiUrl';
import { type IAnswer, postResource } from '@/core/http';
import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

interface ICancellation {
  /** Names the appointment. */
  payload?: { appointmentId?: string };
  /** Called when the appointment is cancelled. */
  onHandleCancelAppointment?: (answer: IAnswer) => void;
}

const TRY_AGAIN = 'Please try cancelling again!';

/** Cancels an appointment. A customer whose doctor still waits for them hears of it. */
export function useCancelAppointment({ payload, onHandleCancelAppointment }: ICancellation) {
  const patientId = useRawUserStore(({ user }) => user.id);
  const { mutate, isPending } = useMutation({
    mutationFn: () => postResource(API_URL.CANCEL_APPOINTMENT, { patientId, ...payload }),
    onSuccess(answer) {
      if (get(answer.data, 'status') === true) onHandleCancelAppointment?.(answer);
      else toast('warning', TRY_AGAIN);
    },
    onError: (error) => apiErrorToastAndEvent({ error, showToast: true, toastMsg: TRY_AGAIN }),
  });
  return { handleCancelAppointment: () => mutate(), isLoading: isPending };
}
