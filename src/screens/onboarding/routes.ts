import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

const otherOptions = { headerShown: false };

export const routes: readonly IRoute[] = [
  // Its screens have the top bar.
  {
    name: 'Auth',
    getComponent: lazyScreen(() => import('./AuthNavigator').then(({ AuthNavigator }) => AuthNavigator)),
    otherOptions,
  },
  {
    name: 'AuthCheck',
    getComponent: lazyScreen(() => import('./AuthCheck').then(({ AuthCheck }) => AuthCheck)),
    otherOptions,
  },
  {
    name: 'AutoLogin',
    getComponent: lazyScreen(() => import('./AutoLogin').then(({ AutoLoginScreen }) => AutoLoginScreen)),
    otherOptions,
  },
  {
    name: 'GetApp',
    getComponent: lazyScreen(() => import('./GetAppHandler').then(({ GetAppHandler }) => GetAppHandler)),
    otherOptions,
  },
  {
    name: 'OnboardingScreen',
    getComponent: lazyScreen(() => import('./OnboardingScreen').then(({ OnboardingScreen }) => OnboardingScreen)),
    otherOptions,
  },
  {
    name: 'PostLogout',
    getComponent: lazyScreen(() => import('./PostLogout').then(({ PostLogout }) => PostLogout)),
    otherOptions,
  },
];
