import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useNextTry, whenPagesRefetch } from '@/session/changes';

import { renewCart } from './cartOperations';
import { useCartStore } from './useCartStore';

/**
 * For every page that shows the cart's lines or sums: whether they may be out of date, which its `OutdatedNote` tells.
 * Asks for them until they are known.
 */
export function useIsCartOutdated(): boolean {
  const isOutdated = useCartStore((cart) => cart.isOutdated);
  const hasFailed = useCartStore(({ error }) => error !== null);
  const isMissed = useIsFocused() && isOutdated;
  // An answer in short is no failure, and leaves nobody to wait for the next try.
  useEffect(() => {
    if (isMissed && !hasFailed) void renewCart();
  }, [isMissed, hasFailed]);
  useEffect(() => (isMissed ? whenPagesRefetch(renewCart) : undefined), [isMissed]);
  useNextTry(isMissed);
  return isOutdated && hasFailed;
}
