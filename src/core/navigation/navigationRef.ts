import {
  createNavigationContainerRef,
  type NavigationContainerRefWithCurrent,
  type ParamListBase,
} from '@react-navigation/native';

import type { To } from './routeActions';
import type { RouteParamList } from './routeParams';

const container = createNavigationContainerRef<ParamListBase>();

export const navigationRef = container as unknown as NavigationContainerRefWithCurrent<RouteParamList>;

/** For code outside the screens. Before the navigation is ready it does nothing. */
export const navigate: To<void> = (name: string, params?: object) => {
  if (container.isReady()) container.navigate(name, params);
};

/** For what follows an answer: tells after the wait whether the customer still sees the same page. It would cover another. */
export function watchPage(): () => boolean {
  const shownKey = () => container.current?.getCurrentRoute()?.key;
  const key = shownKey();
  return () => shownKey() === key;
}

export const navigationUtil = { navigate };
