import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { logError } from '@/core/errors/logError';
import {
  type FutureAppointment,
  listAppointments,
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
    isFound: own !== undefined,
    future,
    // Never the link's own: the customer's photos follow the token in the context.
    scheduleToken: own?.scheduleToken ?? '',
    appointmentId: own?.appointmentId ?? '',
    category: (own ?? scheduled ?? pending)?.category,
    pending: own === pending ? pending : undefined,
  };
}

export type LinkedAppointment = ReturnType<typeof findLinked>;

/** False for a link whose appointment is over, cancelled or somebody else's. In doubt the customer may try. */
async function isTheirs(token: string): Promise<boolean> {
  const own = await listAppointments().catch((error: unknown) => logError(error, { context: 'listAppointments' }));
  return !own || own.some(({ scheduleToken }) => scheduleToken === token);
}

async function fetchLinked(token: string) {
  const linked = findLinked(await requestFutureAppointment(), token);
  return { ...linked, canBeMoved: linked.isFound || (await isTheirs(token)) };
}

/** Asks for the customer's future appointment, and makes it the one that the app is dealing with. */
export function useLinkedAppointment(token: string) {
  const { setAppointmentDetails } = useAppointmentDetails().actions;
  const { onPendingAppointmentVisible, onRescheduleSeen } = usePendingAppointmentAnalytics().actions;
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['reschedule-link', token],
    queryFn: () => fetchLinked(token),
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
