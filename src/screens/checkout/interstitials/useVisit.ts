/*
 * Gathers the session, cart and address stores into the fields that the step functions share, and
 * renders again as they change.
 */
import { useRawUserStore } from '@/session/user';
import { useAddressStore } from '@/stores/addresses';
import { useCartStore } from '@/stores/cart';

import type { Customer } from './nextStep';

/** What both ways to the payment read of the stores. */
export function useVisit() {
  // A logged-in user counts at once; only without one does it matter whether the session is still
  // being restored.
  const customer = useRawUserStore(({ isUserHydration, user }): Customer => {
    if (user.isLoggedIn) return 'loggedIn';
    return isUserHydration ? 'unknown' : 'guest';
  });
  const isCartBusy = useCartStore((cart) => cart.isCartLoading || cart.isCartUpdating || cart.isDiscountBeingUpdated);
  const { addresses, hasAddresses, isAddressLoading, selectedAddressId } = useAddressStore();
  const listed = addresses?.address ?? [];
  // `addressCount` covers the whole list, while the ids count only if `hasAddresses` is set.
  const ownAddresses = hasAddresses ? listed : [];
  return {
    customer,
    isCartBusy,
    isAddressLoading,
    selectedAddressId,
    requiredFields: addresses?.requiredFields ?? {},
    addressCount: listed.length,
    ownAddressIds: addresses && ownAddresses.flatMap(({ id }) => id ?? []),
  };
}
