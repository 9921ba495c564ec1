import { isChanging, useIsChanging } from '@/session/changes';
import { useCartStore } from '@/stores/cart';
import { type PaymentKind, useRewardsStore } from '@/stores/payments';

import { usePayRun } from './payRun';

const isCartChanging = (store: ReturnType<typeof useCartStore.getState>) =>
  store.isCartUpdating || store.isDiscountBeingUpdated || store.isOutdated;

/**
 * Whether a press on a pay button does nothing now: a payment is under way, or anything of the order is on its way, be
 * it a line of the cart, a coupon, the wallet's part, a reward or an address. Who paid meanwhile would pay another sum
 * than the screen shows, for a parcel that goes elsewhere.
 */
export const isPayingClosed = (kind: PaymentKind): boolean =>
  usePayRun.getState().attempt !== undefined ||
  (kind === 'order' &&
    (isCartChanging(useCartStore.getState()) || useRewardsStore.getState().applying || isChanging('addresses')));

/** For whatever alters the order, which stands from the press until the payment is over. */
export const useIsOrderBeingPaid = (): boolean => usePayRun(({ attempt }) => attempt?.kind === 'order');

/** For pay buttons, which show that they are busy. */
export function useIsPayingClosed(kind: PaymentKind): boolean {
  const isPaying = usePayRun(({ attempt }) => attempt !== undefined);
  const isCart = useCartStore(isCartChanging);
  const isReward = useRewardsStore(({ applying }) => applying);
  const isAddress = useIsChanging('addresses');
  return isPaying || (kind === 'order' && (isCart || isReward || isAddress));
}
