import isEmpty from 'es-toolkit/compat/isEmpty';
import type { StoreApi } from 'zustand';

import { getAddresses, getStates, setDefaultAddress, useAddressStore } from '@/stores/addresses';
import { fetchCart, isToldInShort, useCartStore } from '@/stores/cart';

/** The screen before may have left an operation running. It may bring what is needed, or turn a second one away. */
async function whenIdle<State>(store: StoreApi<State>, isBusy: (state: State) => boolean): Promise<void> {
  while (isBusy(store.getState())) {
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        stop();
        resolve();
      });
    });
  }
}

const { getState: book } = useAddressStore;
const whenBookIsIdle = () => whenIdle(useAddressStore, ({ isAddressLoading }) => isAddressLoading);

export async function loadAddresses(): Promise<boolean> {
  await whenBookIsIdle();
  // The first one may be on its way.
  if (!book().addresses?.address.length) await getAddresses();
  return book().haveAddressesBeenFetched;
}

/** For a way that may end at the address form: it needs the states, and an empty book may have been filled elsewhere. */
export async function loadAddressesAndStates(): Promise<boolean> {
  await whenBookIsIdle();
  await (book().addresses?.address.length ? getStates() : getAddresses());
  return book().haveAddressesBeenFetched;
}

export async function selectAddress(id: string): Promise<boolean> {
  await whenBookIsIdle();
  await setDefaultAddress(id);
  return book().selectedAddressId === id;
}

/** A cart of which only the count is known has no prices, or those from before. */
export async function loadCart(): Promise<boolean> {
  await whenIdle(useCartStore, ({ isCartLoading }) => isCartLoading);
  const store = useCartStore.getState();
  const isKnown = store.isInitialCartLoaded && !store.isOutdated && !isToldInShort(store);
  return (isKnown && !isEmpty(store.cart.pricing)) || fetchCart();
}
