import type { Destination } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';

/** The login, told to go on to `route` afterwards; the route itself for somebody who is logged in. */
export function routeBehindLogin(route: Destination): Destination {
  // Tabs and icons name a web page of their own, which only a customer with that tab has as a screen.
  const target = route.name.startsWith('WEBPAGE-') ? ({ ...route, name: SCREENS.WEBPAGE } as Destination) : route;
  if (checkIsLoggedIn()) return target;
  const { name, params } = target;
  // Until the launch has heard who this is, a customer of the last run looks like a guest.
  if (useRawUserStore.getState().isUserHydration)
    return { name: SCREENS.AUTH_CHECK, params: { ...params, target: name } };
  const loginParams = { signUpNavigationRoute: name, loginNavigationRoute: name, navigationRouteParams: params };
  return { name: SCREENS.AUTH, params: loginParams };
}
