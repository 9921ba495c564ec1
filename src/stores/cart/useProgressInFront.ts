import { pick } from 'es-toolkit';
import { useShallow } from 'zustand/react/shallow';

import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';

import { AT_REST, useCartStore } from './useCartStore';

const FIELDS = ['isCartUpdating', 'itemBeingUpdated', 'itemsBeingUpdated'] as const;

/** What cards show of a change to the cart. Those of a covered screen rest: each change would draw them all twice. */
export function useProgressInFront() {
  const isInFront = useIsScreenInFront();
  return useCartStore(useShallow((cart) => pick(isInFront ? cart : AT_REST, FIELDS)));
}
