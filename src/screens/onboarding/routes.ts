import type { IRoute } from '@/navigation/routeTable';

import { AuthCheck } from './AuthCheck';
import { AuthNavigator } from './AuthNavigator';
import { AutoLoginScreen } from './AutoLogin';
import { GetAppHandler } from './GetAppHandler';
import { OnboardingScreen } from './OnboardingScreen';
import { PostLogout } from './PostLogout';

const otherOptions = { headerShown: false };

export const routes: readonly IRoute[] = [
  // Its screens have the top bar.
  { name: 'Auth', getComponent: () => AuthNavigator, otherOptions },
  { name: 'AuthCheck', getComponent: () => AuthCheck, otherOptions },
  { name: 'AutoLogin', getComponent: () => AutoLoginScreen, otherOptions },
  { name: 'GetApp', getComponent: () => GetAppHandler, otherOptions },
  { name: 'OnboardingScreen', getComponent: () => OnboardingScreen, otherOptions },
  { name: 'PostLogout', getComponent: () => PostLogout, otherOptions },
];
