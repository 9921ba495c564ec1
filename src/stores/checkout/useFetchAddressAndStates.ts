import { useEffect } from 'react';

import { useRawUserStore } from '@/session/user';

import { getAddresses, getStates, useAddressStore } from '../addresses';

/** Loads what a screen needs of a logged-in customer's address book and doesn't find in the store. */
export function useFetchAddressAndStates({ fetchAddress = false, fetchStates = false } = {}): void {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const lacksAddresses = useAddressStore(({ addresses }) => !addresses?.address?.length);
  const lacksStates = useAddressStore(({ statesOfIndia }) => !statesOfIndia?.availableRegions?.length);

  useEffect(() => {
    if (isLoggedIn && fetchAddress && lacksAddresses) void getAddresses();
  }, [isLoggedIn, fetchAddress, lacksAddresses]);

  useEffect(() => {
    if (isLoggedIn && fetchStates && lacksStates) void getStates();
  }, [isLoggedIn, fetchStates, lacksStates]);
}
