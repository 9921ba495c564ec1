import { type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';

/** A lone screen, such as one that a link opened, makes way for the tabs. */
export function goBack(
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack' | 'dispatch'>,
  screens = 1,
): void {
  if (!navigation.canGoBack()) navigation.dispatch(RouteActions.replace(SCREENS.ROOT));
  else if (screens > 1) navigation.dispatch(RouteActions.pop(screens));
  else navigation.goBack();
}
