import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';

/** The phone asks its latest listener first, and that may be a screen which has opened beneath one of these. */
let overlaysWithKey = 0;

/**
 * While the screen is in front, the phone's back button is offered to `takes`, and goes its usual way when that says no.
 * An overlay of the root is always in front.
 */
export function useBackKeyOffer(takes: () => boolean, isWanted = true): void {
  const screen = use(NavigationContext);
  const isListening = useIsScreenInFront() && isWanted && Platform.OS !== 'web';
  const offer = useEffectEvent(() => (!screen || overlaysWithKey === 0) && takes());
  useEffect(() => {
    if (!isListening) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => offer());
    return () => listener.remove();
  }, [isListening]);
}

function keepKeyFromScreens(): () => void {
  overlaysWithKey += 1;
  return () => void (overlaysWithKey -= 1);
}

/** While the screen or overlay is in front, the phone's back button does this and nothing else. */
export function useBackKey(onPress: () => unknown, isWanted = true): void {
  const coversScreens = !use(NavigationContext) && isWanted;
  useEffect(() => (coversScreens ? keepKeyFromScreens() : undefined), [coversScreens]);
  useBackKeyOffer(() => {
    onPress();
    return true;
  }, isWanted);
}
