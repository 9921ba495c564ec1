import { useRawUserStore } from '@/session/user';
import { type IOpenPayment, useOpenPayments } from '@/stores/payments';

/** A payment is asked about only under the login that made it. */
export function ownPayments(): readonly IOpenPayment[] {
  const { id, isLoggedIn } = useRawUserStore.getState().user;
  return isLoggedIn ? useOpenPayments.getState().payments.filter(({ customerId }) => customerId === String(id)) : [];
}

/** Looked up anew after every wait: another answer may have decided it, or its customer may have left. */
export const findOpen = (id: string): IOpenPayment | undefined => ownPayments().find((payment) => payment.id === id);
