import { useState } from 'react';

import { isChanging } from '@/session/changes';

import { cancelAppointment } from './appointmentChanges';

/** Cancels any of a page's appointments, one at a time. */
export function useCancelAppointment() {
  const [isLoading, setIsLoading] = useState(false);

  /** Resolves to whether this call has cancelled it. */
  async function cancel(appointmentId = ''): Promise<boolean> {
    // The same press twice.
    if (isChanging('appointments')) return false;
    setIsLoading(true);
    const isCancelled = await cancelAppointment(appointmentId);
    setIsLoading(false);
    return isCancelled;
  }

  return { cancelAppointment: cancel, isLoading };
}
