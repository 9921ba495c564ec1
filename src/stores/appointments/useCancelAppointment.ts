import { useState } from 'react';

import { cancelAppointment } from './appointmentChanges';

/** In the whole app: several pages show the same appointment. */
const beingCancelled = new Set<string>();

/** Cancels any of a page's appointments. */
export function useCancelAppointment() {
  const [isLoading, setIsLoading] = useState(false);

  /** Resolves to whether this call has cancelled it. */
  async function cancel(appointmentId = ''): Promise<boolean> {
    // The same press twice.
    if (beingCancelled.has(appointmentId)) return false;
    beingCancelled.add(appointmentId);
    setIsLoading(true);
    const isCancelled = await cancelAppointment(appointmentId);
    beingCancelled.delete(appointmentId);
    setIsLoading(false);
    return isCancelled;
  }

  return { cancelAppointment: cancel, isLoading };
}
