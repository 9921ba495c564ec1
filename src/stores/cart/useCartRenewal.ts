import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useNextTry, whenPagesRefetch } from '@/session/changes';

import { renewCart } from './cartOperations';
import { isToldInShort, useCartStore } from './useCartStore';

/** For every page that shows the cart's lines or sums: asks for them until they are known. */
export function useCartRenewal(): void {
  const isOutdated = useCartStore((cart) => cart.isOutdated);
  const isShort = useCartStore(isToldInShort);
  const hasFailed = useCartStore(({ error }) => error !== null);
  const isInFront = useIsFocused();
  const isMissed = isInFront && isOutdated;
  // An answer in short is no failure, and leaves nobody to wait for the next try.
  const isDue = isInFront && (isOutdated || isShort) && !hasFailed;
  useEffect(() => {
    if (isDue) void renewCart();
  }, [isDue]);
  useEffect(() => (isMissed ? whenPagesRefetch(renewCart) : undefined), [isMissed]);
  useNextTry(isMissed, renewCart);
}
