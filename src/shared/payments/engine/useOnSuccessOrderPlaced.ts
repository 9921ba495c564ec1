import { useQueryClient } from '@tanstack/react-query';

import { useEventSwitch } from '@/actions';
import { API_URL } from '@/config/apiUrl';
import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, filledText, flag, openRecord, record } from '@/core/shape';
import { toast } from '@/core/toast';
import { hydrateUser, useRawUserStore } from '@/session/user';
import { keepOrderPincode } from '@/stores/addresses';
import { resetSlotsData, useCartStore } from '@/stores/cart';
import { useSavedCardsStore } from '@/stores/checkout';
import { forgetRewards } from '@/stores/payments';
import { forgetTalkToDoctor } from '@/stores/talk-to-doctor';
import { fetchChangedWallet } from '@/stores/wallet';
import { analytics, DEFAULT_WIDGET, EVENT_MAP, triggerAllAnalyticsEvents } from '@/utils/analytics';

import { isOpenToThanks } from './run/screens';
import { navigateToWebPage } from './useNavigateToWebPage';

const thankYouFlows = record({
  thankyouPageGenericRedirection: openRecord({
    isEnabled: flag,
    analyticsData: openRecord({ eventName: filledText, eventData: anyRecord }),
  }),
  newThankYouPage: openRecord({ isEnabled: flag, route: filledText, forLumo: flag }),
});

const sayThanks = () => toast('success', 'Your order has been placed.');

/**
 * The thank-you flow takes the place of the screen that paid. News that is late, for which that screen has gone, opens
 * nothing over what the customer does now.
 */
export function useOnSuccessOrderPlaced({ isLate = false } = {}) {
  const { onEventSwitch } = useEventSwitch();
  const client = useQueryClient();
  const shouldReplace = !isLate;

  function openThankYouFlow(orderId: string): void {
    if (isLate && !isOpenToThanks()) return sayThanks();
    const flows = thankYouFlows(useAppConfigStore.getState().appConfig);
    const redirection = flows?.thankyouPageGenericRedirection;
    if (redirection?.isEnabled) {
      const thankyouPageRedirection = { ...redirection, orderId };
      void onEventSwitch('APP_NAV', {
        ...pathTo(SCREENS.ORDER_PROCESSING, { thankyouPageRedirection }),
        shouldReplace,
      });
      const { eventName, eventData = {} } = redirection.analyticsData ?? {};
      if (eventName) triggerAllAnalyticsEvents(eventName, eventData, DEFAULT_WIDGET);
      return;
    }
    const { isEnabled, route, forLumo, ...parameters } = flows?.newThankYouPage ?? {};
    if (!isEnabled || !route || !forLumo) return sayThanks();
    navigateToWebPage({
      url: `${route}/${orderId}`,
      shouldReplace,
      shouldPush: true,
      shouldTransferAuth: true,
      showHeader: false,
      isThankYouPage: true,
      ...parameters,
    });
  }

  function forgetOrder(): void {
    fetchChangedWallet();
    useCartStore.getState().resetCart();
    resetSlotsData();
    void forgetTalkToDoctor();
    forgetRewards();
    // A new one may be among them.
    useSavedCardsStore.getState().resetSavedCards();
    // The list of orders may lie below, as after "Order again".
    void client.invalidateQueries({ queryKey: [API_URL.MY_ORDERS] });
  }

  function handleOrderPlaced(orderId: string, amount = 0): void {
    const { repeatUser } = useRawUserStore.getState().user;
    analytics.trigger(repeatUser ? EVENT_MAP.RESERVE : EVENT_MAP.PURCHASED, { orderId, amount });
    // The thank-you flow needs nothing of it, and on a bad line it takes a minute.
    hydrateUser({ source: 'Post Order', isQuiet: true }).catch((error: unknown) =>
      logError(error, { context: 'Post Order' }),
    );
    keepOrderPincode();
    openThankYouFlow(orderId);
    forgetOrder();
  }

  return { handleOrderPlaced };
}
