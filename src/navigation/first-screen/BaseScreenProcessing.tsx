import { isPlainObject, omit } from 'es-toolkit';
import { useEffect } from 'react';

import { namedRoute } from '@/core/navigation/namedRoute';
import { RouteActions } from '@/core/navigation/routeActions';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { hydrateUser } from '@/session/user';

import type { IScreenProps } from '../routeTable';

/** Long enough for what follows a login, such as the cart, to arrive. */
const PAUSE = 1500;

/** The action that opens what the back end named; nothing when it named no screen. */
function replaceBy(navData: unknown) {
  if (!isPlainObject(navData)) return undefined;
  const params = omit(navData, ['screen', 'nestedScreen', 'appScreen']);
  const { screen, nestedScreen } = navData;
  const route = namedRoute(screen, nestedScreen ? { screen: nestedScreen, params } : params);
  return route && RouteActions.replace(route.name, route.params);
}

/** A stop on the way to another screen, which then finds the newest configuration and user. */
export function BaseScreenProcessing({ navigation, route }: IScreenProps) {
  const { handleRefetchAppConfig } = useReFetchAppConfig('BaseScreenProcessing');
  const navData = route.params && 'navData' in route.params ? route.params.navData : undefined;

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isLeft = false;
    async function moveOn() {
      void handleRefetchAppConfig();
      await hydrateUser({ source: 'Base Screen' });
      const action = replaceBy(navData);
      if (!action || isLeft) return;
      // With a target it is this screen that is replaced, also when another one has opened above it.
      timer = setTimeout(() => navigation.dispatch({ ...action, target: navigation.getState().key }), PAUSE);
    }
    void moveOn();
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [handleRefetchAppConfig, navData, navigation]);

  return <FeedAppShell />;
}
