import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { BackHandler } from 'react-native';

import { goBack } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';
import { IAContext } from '@/stores/appointments';

/** The back button of a screen that shows the slots. In an overlay of the root it stays the overlay's. */
export function useSlotsBack(): void {
  const screen = use(NavigationContext);
  const isInFront = useIsScreenInFront();
  const { isIAAvailable } = use(IAContext).state;
  useEffect(() => {
    if (!screen || !isInFront) return undefined;
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      if (isIAAvailable) goBack(screen);
      else screen.navigate(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION });
      return true;
    });
    return () => press.remove();
  }, [isIAAvailable, isInFront, screen]);
}
