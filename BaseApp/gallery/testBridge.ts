import type { NavigationState, PartialState } from '@react-navigation/native';

import { API_URL } from '@/config/apiUrl';
import { useAppConfigStore } from '@/config/appConfig';
import { postResource } from '@/core/http';
import { openLink } from '@/core/navigation/linkEvents';
import { namedRoute } from '@/core/navigation/namedRoute';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { SCREEN_NAMES } from '@/core/navigation/screenNames';
import { resolveRoute } from '@/navigation/root-stack/resolveRoute';
import { getMappedScreen, getMappedTab } from '@/navigation/routeTable';
import { useAppLaunchStore } from '@/navigation/state';
import { readBottomTabs } from '@/navigation/tabs/readBottomTabs';
import { mixpanel } from '@/platform/marketing/mixpanel';
import { reminders } from '@/platform/notifications';
import { logoutUser, useRawUserStore, verifyOtp } from '@/session/user';
import { useGetPaymentOptionsOneClickStore } from '@/stores/one-click';

import { queryCache } from '../root/queryCache';
import { takeDrawn } from './long-page';

const isLaunched = () =>
  !useAppLaunchStore.getState().showRootAppShell && useRawUserStore.getState().initialHydrationDone;

/** The buy bar looks the same either way. */
const isOneClickOffered = () => useGetPaymentOptionsOneClickStore.getState().isBuyNowEligible;

async function logIn(details: { phoneNumber: string; otp: string }): Promise<void> {
  // The login's own request would leave a toast over the next screen.
  await postResource(API_URL.SEND_OTP, { phoneNumber: details.phoneNumber });
  await verifyOtp({
    ...details,
    onFailure(message) {
      throw new Error(`${details.phoneNumber} can't log in: ${message}`);
    },
  });
}

function goTo(name: string, params?: object): void {
  const stack = navigationRef.getRootState()?.routeNames ?? [];
  const tabs = readBottomTabs(useAppConfigStore.getState().appConfig?.bottomTabs).tabs.map((tab) => tab.name);
  if (!stack.includes(resolveRoute({ name, params }, { stack, tabs }).name)) {
    throw new Error(`This app has no route "${name}". It has ${[...tabs, ...stack].join(', ')}.`);
  }
  const route = namedRoute(name, params);
  if (route) navigate(route.name, route.params);
}

const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

const servedRoutes = () => Object.values(SCREEN_NAMES).filter((name) => getMappedScreen(name) ?? getMappedTab(name));

const enteredRoutes = new Set<string>();

/** Also the navigators around the screen in front. */
function noteRoutes(state?: NavigationState | PartialState<NavigationState>): void {
  const route = state?.routes.at(state.index ?? -1);
  if (!route) return;
  enteredRoutes.add(route.name);
  noteRoutes(route.state);
}

/** Gives the checks in a browser short cuts to a login and to a screen, and a look into the cache. */
export function installTestBridge(): void {
  navigationRef.addListener('state', ({ data }) => noteRoutes(data.state));
  Object.assign(globalThis, {
    testBridge: {
      isLaunched,
      isOneClickOffered,
      goTo,
      openLink: (url: string) => openLink({ url }),
      currentRoute,
      phoneNumber: () => useRawUserStore.getState().user.phoneNumber,
      servedRoutes,
      enteredRoutes: () => [...enteredRoutes],
      logIn,
      logoutUser,
      queryCache,
      reminders: reminders.standIn,
      takeDrawn,
      takeEvents: mixpanel.takeCalls,
    },
  });
}
