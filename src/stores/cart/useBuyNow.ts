import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { onAddToCartV2 } from './cartOperations';
import { isBeingUpdated, useCartStore } from './useCartStore';

interface IBuyNowOptions {
  /** The customer buys from the sheet that lists a product's packs. */
  buyNowBottomSheetOpened?: boolean;
}

interface IProductToBuy {
  readonly sku: string;
}

export function useBuyNow({ buyNowBottomSheetOpened = false }: IBuyNowOptions = {}) {
  const source = buyNowBottomSheetOpened ? 'buy now modal' : 'buy now';

  /** `onBuyNow` does it too. By itself it is for a press that needs to add nothing. */
  function reportBuyNow(product: IProductToBuy, baseProduct?: object, isOneClickCheckout = false): void {
    if (buyNowBottomSheetOpened) {
      analytics.trigger(EVENT_MAP.BUYNOW_CHECKOUT, { baseProduct, product, source, isOneClickCheckout });
    }
    analytics.trigger(EVENT_MAP.BUY_NOW_CLICKED, {
      ...(buyNowBottomSheetOpened ? { product: baseProduct, source } : { product, source: 'PDP' }),
      UpsellEnabled: buyNowBottomSheetOpened,
      isOneClickCheckout,
    });
  }

  /**
   * Opens the cart at once, and resolves to whether this press got the product into it. `baseProduct` is the one whose
   * pack is bought. A purchase in one click passes by the cart: its caller opens the sheet.
   */
  function onBuyNow(product: IProductToBuy, baseProduct?: object, isOneClickCheckout = false): Promise<boolean> {
    // An impatient second press is about the same purchase: nobody is to pay for two.
    const isOnItsWay = isBeingUpdated(product.sku)(useCartStore.getState());
    const isAdded = isOnItsWay
      ? Promise.resolve(false)
      : onAddToCartV2({ product, isOneClickCheckout: isOneClickCheckout ? 1 : undefined });
    reportBuyNow(product, baseProduct, isOneClickCheckout);
    if (!isOneClickCheckout) navigate(SCREENS.CART, { analyticsSource: source, isBuyTriggered: true });
    return isAdded;
  }
  return { onBuyNow, reportBuyNow };
}
