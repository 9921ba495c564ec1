import { registerRootComponent } from 'expo';

import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { startLaunchLink, startLinkPause } from '@/navigation/links';
import { startSecondOpinion } from '@/packages/second-opinion';
import { splash } from '@/platform/splash';
import { clearCookies } from '@/platform/web-view/clearCookies';
import { startHabitHome } from '@/screens/habit-home';
import { startOnboarding } from '@/screens/onboarding';
import { startUserAttributes } from '@/session/attribution';
import { refetchOnNewDay } from '@/session/changes';
import { whenCustomerLeaves } from '@/session/customer';
import { startAddresses } from '@/stores/addresses';
import { startCart } from '@/stores/cart';
import { startCheckout } from '@/stores/checkout';
import { startHabitReminders } from '@/stores/habit-tasks';
import { startOneClick } from '@/stores/one-click';
import { startOverlays } from '@/stores/overlays';
import { startPayments } from '@/stores/payments';
import { startRecentProducts } from '@/stores/recent-products';
import { startSuggestions } from '@/stores/suggestions';
import { startSyncedContacts } from '@/stores/synced-contacts';
import { startTalkToDoctor } from '@/stores/talk-to-doctor';
import { setCommonPropertyForCleverTapAndFirebase } from '@/utils/analytics';
import { requestNotificationPermission, subscribeChannel } from '@/utils/phone';

import { installCatalogue } from '../catalogue';
import { startExceptionHandlers } from '../error-handler';
import { installTestBridge } from '../gallery';
import { startNetworkLogging } from '../overlays/network-log';
import { startQueryCache } from '../root/queryCache';
import { BaseApp } from './BaseApp';
import { initializeFacebookSDK } from './steps/initializeFacebookSDK';
import { initializeRUM } from './steps/initializeRUM';
import { silenceConsole } from './steps/silenceConsole';
import { startAnalytics } from './steps/startAnalytics';
import { startErrorLog } from './steps/startErrorLog';
import { startHttpCore } from './steps/startHttpCore';
import { updateUserPropertyOnDataLayer } from './steps/updateUserPropertyOnDataLayer';

const forgetWebPages = () =>
  Promise.all([ProtectedStorageAsync.removeItem(ProtectedStorageAsync.keys.WEB_STORAGE_SWEPT), clearCookies()]);

/**
 * What the app does once, before its first view, in this order. Nothing waits for a step that takes time, and one that
 * fails is logged and holds up no other.
 */
const steps = () => ({
  keepSplash: splash.keep,
  startErrorLog,
  startAnalytics,
  startExceptionHandlers,
  startHttpCore,
  startQueryCache,
  installCatalogue,
  installTestBridge,
  startLaunchLink,
  startUserAttributes,
  startCart,
  startAddresses,
  startCheckout,
  startPayments,
  startTalkToDoctor,
  startOneClick,
  startOverlays,
  startOnboarding,
  startSecondOpinion,
  startSuggestions,
  startSyncedContacts,
  startRecentProducts,
  startHabitReminders,
  startHabitHome,
  refetchOnNewDay,
  startWebPages: () => whenCustomerLeaves(forgetWebPages),
  subscribeChannel,
  requestNotificationPermission,
  setCommonPropertyForCleverTapAndFirebase,
  initializeRUM,
  initializeFacebookSDK,
  updateUserPropertyOnDataLayer,
  startNetworkLogging,
  // Last: what the steps above write there still goes out.
  silenceConsole,
});

async function take(step: () => unknown, context: string): Promise<void> {
  try {
    await step();
  } catch (error) {
    logError(error, { context });
  }
}

export function startApp(): void {
  // Ahead of the others, since naming them runs their modules.
  void take(startLinkPause, 'startLinkPause');
  for (const [name, step] of Object.entries(steps())) void take(step, name);
  registerRootComponent(BaseApp);
}
