import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';

interface IRouteRequest {
  name: string;
  params: object;
}

/** The login, told to go on to `route` afterwards; the route itself for somebody who is logged in. */
export function routeBehindLogin({ name, params }: IRouteRequest): IRouteRequest {
  // Tabs and icons name a web page of their own, which only a customer with that tab has as a screen.
  const target = name.startsWith('WEBPAGE-') ? SCREENS.WEBPAGE : name;
  if (checkIsLoggedIn()) return { name: target, params };
  const loginParams = { signUpNavigationRoute: target, loginNavigationRoute: target, navigationRouteParams: params };
  return { name: SCREENS.AUTH, params: loginParams };
}
