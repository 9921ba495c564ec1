import { NavigationContext } from '@react-navigation/native';
import { pick } from 'es-toolkit';
import { use, useSyncExternalStore } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { AT_REST, useCartStore } from './useCartStore';

const FIELDS = ['isCartUpdating', 'itemBeingUpdated', 'itemsBeingUpdated'] as const;

/**
 * What cards show of a change to the cart. Those of a covered screen rest: each change would draw them all twice. They
 * aren't drawn for being covered either, which `useIsScreenInFront` would do.
 */
export function useProgressInFront() {
  const screen = use(NavigationContext);
  function subscribe(onChange: () => void) {
    const stops = [useCartStore.subscribe(onChange), screen?.addListener('focus', onChange)];
    return () => stops.forEach((stop) => stop?.());
  }
  const read = useShallow((progress: typeof AT_REST) => pick(progress, FIELDS));
  return useSyncExternalStore(subscribe, () => read((screen?.isFocused() ?? true) ? useCartStore.getState() : AT_REST));
}
