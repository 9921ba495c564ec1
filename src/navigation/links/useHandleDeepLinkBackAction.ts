import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';

/** On a screen that a link opened, with nothing below it, the back button leads to the tabs instead of out of the app. */
export function useHandleDeepLinkBackAction(): void {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
      if (!state || state.index > 0 || state.routes[0]?.name === SCREENS.ROOT) return false;
      navigationRef.dispatch(RouteActions.replace(SCREENS.ROOT));
      return true;
    });
    return () => subscription.remove();
  }, []);
}
