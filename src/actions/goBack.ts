import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';

/** A lone screen, such as one that a link opened, makes way for the tabs. */
export function goBack(
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack' | 'dispatch'>,
  screens = 1,
): void {
  if (!navigation.canGoBack()) navigation.dispatch(StackActions.replace(SCREENS.ROOT));
  else if (screens > 1) navigation.dispatch(StackActions.pop(screens));
  else navigation.goBack();
}
