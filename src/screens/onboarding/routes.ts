/*
 * Declares the parameters of the onboarding screens and the table of routes that opens them. An
 * entry ties a name to the rule for links, a screen imported on demand and the shared options
 * without a header. Where one screen leads on to another, a function from `loginLinks` builds the
 * parameters; `OnboardingScreen` reads just a flow id from a link, and `PostLogout` is closed to
 * links.
 */
import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

import type { ILoginParams } from './AuthNavigator/loginRequest';
import { linkBehindGetApp, linkBehindLogin, linkToLogin, linkWithToken } from './loginLinks';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    Auth: ILoginParams;
    /**
     * The open record holds the target's own parameters. `linkBehindLogin` spreads them first and
     * writes `target` last, so a parameter of that name can't replace the screen that was checked.
     */
    AuthCheck: { target?: string; targetScreen?: string } & Readonly<Record<string, unknown>>;
    AutoLogin: { token?: string; navigationRouteParams?: Readonly<Record<string, unknown>> };
    GetApp: { postAuthScreen?: string } & Readonly<Record<string, unknown>>;
    /**
     * `typeof import(...)` exists for the type checker alone, so the parameters follow the
     * screen's own shape without the table loading the screen.
     */
    OnboardingScreen: Sent<typeof import('./OnboardingScreen/OnboardingScreen').screenParams>;
    PostLogout: undefined;
  }
}

const otherOptions = { headerShown: false };

export const routes: readonly IRoute[] = [
  // Its screens have the top bar.
  {
    name: 'Auth',
    links: linkToLogin,
    // One for all: it comes to the top with what has been typed.
    identity: [],
    getComponent: lazyScreen(() => import('./AuthNavigator').then(({ AuthNavigator }) => AuthNavigator)),
    otherOptions,
  },
  {
    name: 'AuthCheck',
    links: linkBehindLogin,
    getComponent: lazyScreen(() => import('./AuthCheck').then(({ AuthCheck }) => AuthCheck)),
    otherOptions,
  },
  {
    name: 'AutoLogin',
    links: linkWithToken,
    getComponent: lazyScreen(() => import('./AutoLogin').then(({ AutoLoginScreen }) => AutoLoginScreen)),
    otherOptions,
  },
  {
    name: 'GetApp',
    links: linkBehindGetApp,
    getComponent: lazyScreen(() => import('./GetAppHandler').then(({ GetAppHandler }) => GetAppHandler)),
    otherOptions,
  },
  {
    name: 'OnboardingScreen',
    links: { flowId: text },
    getComponent: lazyScreen(() => import('./OnboardingScreen').then(({ OnboardingScreen }) => OnboardingScreen)),
    otherOptions,
  },
  {
    name: 'PostLogout',
    links: 'closed',
    getComponent: lazyScreen(() => import('./PostLogout').then(({ PostLogout }) => PostLogout)),
    otherOptions,
  },
];
