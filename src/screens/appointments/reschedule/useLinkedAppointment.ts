import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import {
  type FutureAppointment,
  requestFutureAppointment,
  useAppointmentDetails,
  usePendingAppointmentAnalytics,
} from '@/stores/appointments';

/** What is known of the appointment that a token names. The future one may be another of the customer's. */
function findLinked(future: FutureAppointment | undefined, token: string) {
  const scheduled = future?.scheduledAppointAvailable ? future : undefined;
  const pending = future?.pendingOrderAppointmentAvailable ? future.pendingOrderAppointment : undefined;
  const own = [scheduled, pending].find((it) => it && (it.scheduleToken || token) === token);
  return {
    future,
    // Never the link's own: the customer's photos follow the token in the context.
    scheduleToken: own?.scheduleToken ?? '',
    appointmentId: own?.appointmentId ?? '',
    category: (own ?? scheduled ?? pending)?.category,
    pending: own === pending ? pending : undefined,
  };
}

export type LinkedAppointment = ReturnType<typeof findLinked>;

/** Asks for the customer's future appointment, and makes it the one that the app is dealing with. */
export function useLinkedAppointment(token: string) {
  const { setAppointmentDetails } = useAppointmentDetails().actions;
  const { onPendingAppointmentVisible, onRescheduleSeen } = usePendingAppointmentAnalytics().actions;
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['reschedule-link', token],
    queryFn: async () => findLinked(await requestFutureAppointment(), token),
    gcTime: 0,
  });

  const adopt = useEffectEvent(({ future, scheduleToken, appointmentId, pending }: LinkedAppointment) => {
    const appointmentDetails = { ...future, pendingOrderAppointmentAvailable: Boolean(pending) };
    setAppointmentDetails({ scheduleToken, appointmentId, appointmentDetails });
    if (!pending) return;
    const { category = 'Hair', appointmentStatus = '' } = pending;
    onPendingAppointmentVisible(appointmentId, category, appointmentStatus);
    onRescheduleSeen(appointmentId, category, appointmentStatus);
  });
  useEffect(() => {
    if (data) adopt(data);
  }, [data]);

  return { appointment: data, isLoading: isFetching, retry: () => void refetch() };
}
