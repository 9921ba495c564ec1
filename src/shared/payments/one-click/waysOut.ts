import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { giveUpOrdering } from '@/shared/payments/engine';
import { useCartStore } from '@/stores/cart';
import { useGetPaymentOptionsOneClickStore } from '@/stores/one-click';

import { ONE_CLICK_SOURCE } from './constants';

/** Milliseconds between the sheet's closing and the cart. */
const CART_DELAY = 10;

/** The sheet still takes presses while it slides away. */
export const isSheetOpen = (): boolean => useGetPaymentOptionsOneClickStore.getState().showBuyNowBS;

export function onBuyNowBSClose(): void {
  if (!isSheetOpen()) return;
  giveUpOrdering();
  useGetPaymentOptionsOneClickStore.getState().setShowBuyNowBS(false);
  // Cart and checkout then ask for the cart anew.
  useCartStore.getState().setInitialCartLoaded(false);
}

export function handleCartNavigation(): void {
  if (!isSheetOpen()) return;
  onBuyNowBSClose();
  setTimeout(() => navigate(SCREENS.CART), CART_DELAY);
}

export function openPaymentPage(params?: { isPaymentErrorFromBuyNow: true }): void {
  onBuyNowBSClose();
  navigate(SCREENS.PAYMENT_INTERSTITIAL, {
    ...params,
    source: ONE_CLICK_SOURCE,
    shouldFetchWalletPoints: true,
    isBuyNowOneClickFlow: true,
  });
}

export function handlePaymentNavigation(): void {
  if (isSheetOpen()) openPaymentPage();
}
