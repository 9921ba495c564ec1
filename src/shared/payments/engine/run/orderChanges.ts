import { useAddressStore } from '@/stores/addresses';
import { useCartStore } from '@/stores/cart';
import { useRewardsStore } from '@/stores/payments';

const isCartChanging = ({ isCartUpdating, isDiscountBeingUpdated }: ReturnType<typeof useCartStore.getState>) =>
  isCartUpdating || isDiscountBeingUpdated;

/**
 * Whether anything of the order is on its way: the cart's lines, a coupon, the wallet's part, a reward, the address.
 * Nobody pays meanwhile, or they would pay another sum than the screen shows, for a parcel that goes elsewhere.
 */
export const isOrderChanging = (): boolean =>
  isCartChanging(useCartStore.getState()) ||
  useRewardsStore.getState().applying ||
  useAddressStore.getState().isPickOnItsWay;

/** For pay buttons, which show that they are busy. */
export function useIsOrderChanging(): boolean {
  const isCart = useCartStore(isCartChanging);
  const isReward = useRewardsStore(({ applying }) => applying);
  const isAddress = useAddressStore(({ isPickOnItsWay }) => isPickOnItsWay);
  return isCart || isReward || isAddress;
}
