import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** For code outside the screens. Before the navigation is ready it does nothing. */
export function navigate(screenName: string, params?: object): void {
  if (navigationRef.isReady()) navigationRef.navigate(screenName, params);
}

export const navigationUtil = { navigate };
