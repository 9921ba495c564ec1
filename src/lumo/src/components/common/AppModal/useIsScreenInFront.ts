import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Like `useIsFocused`, but what belongs to no screen, such as an overlay of the root, is always in front. */
export function useIsScreenInFront(): boolean {
  const screen = use(NavigationContext);
  function subscribe(onChange: () => void) {
    const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
    return () => stops.forEach((stop) => stop?.());
  }
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}
