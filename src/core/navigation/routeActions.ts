// eslint-disable-next-line no-restricted-imports
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';

import type { ParamsOf, RouteName } from './routeParams';

/** A route's name and its own parameters, which can be left out when all of them may be missing. */
export type To<Result> = <Name extends RouteName>(
  name: Name,
  ...params: undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]
) => Result;

interface IRouteActions extends Pick<typeof StackActions, 'pop' | 'popToTop'> {
  /** Goes back to the page where it is open already. */
  navigate: To<NavigationAction>;
  replace: To<NavigationAction>;
  push: To<NavigationAction>;
  popTo: <Name extends RouteName>(
    name: Name,
    params?: ParamsOf<Name>,
    options?: { merge?: boolean },
  ) => NavigationAction;
}

/** React Navigation's own actions, which would take any text for a route. */
export const RouteActions: IRouteActions = {
  ...StackActions,
  navigate: CommonActions.navigate,
};
