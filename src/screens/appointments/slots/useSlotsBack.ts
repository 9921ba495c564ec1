import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { goBack } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { useBackKey } from '@/navigation/useBackKey';
import { IAContext } from '@/stores/appointments';

/** The back button of a screen that shows the slots. In an overlay of the root it stays the overlay's. */
export function useSlotsBack(): void {
  const screen = use(NavigationContext);
  const { isIAAvailable } = use(IAContext).state;
  useBackKey(() => {
    if (screen && isIAAvailable) goBack(screen);
    else screen?.navigate(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION });
  }, !!screen);
}
