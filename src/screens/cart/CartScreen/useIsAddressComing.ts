import { useState } from 'react';

import { useRawUserStore } from '@/session/user';
import { useAddressStore } from '@/stores/addresses';
import { useAfterFirstFrame } from '@/utils/useAfterFirstFrame';

/** Who has ordered before has an address. While it is being fetched, the cart keeps its place. */
export function useIsAddressComing(): boolean {
  const isRepeatCustomer = useRawUserStore(({ user }) => user.isLoggedIn && user.repeatUser);
  const isComing = useAddressStore((book) => !book.haveAddressesBeenFetched);
  const isAsking = useAddressStore((book) => book.isAddressLoading);
  // The cart asks for it once it is drawn.
  const [isDrawn, setIsDrawn] = useState(false);
  useAfterFirstFrame(() => setIsDrawn(true));
  return isRepeatCustomer && isComing && (isAsking || !isDrawn);
}
