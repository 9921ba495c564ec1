/*
 * Decides how a purchase is carried out: as a plain add, as "Buy Now" by way of the cart page, or
 * in one click. The bar and the pack sheet hand their choice to the operations built here, and the
 * one-click path checks the cart at the moment of the press. The bar is told of updates to its own
 * product only, the pack sheet of updates to the cart as a whole.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';

import { fetchCart, isBeingUpdated, onAddToCartV2, useBuyNow, useCartStore } from '@/stores/cart';
import { followAddition, holdsOnePieceOf, useGetPaymentOptionsOneClickStore } from '@/stores/one-click';
import { openBottomSheetThroughFetchingWithSuggestionsApi, SUGGESTION_OCCASIONS } from '@/stores/suggestions';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { IBaseProduct } from '@/utils/product';

import { PackCardAccordion } from './PackCardAccordion';
import { type IBarState, type IPageOperations, PDPStickyButtons, type ProductToBuy } from './PDPStickyButtons';
import type { IBuyNowOptions, IStickyButtonsConfig } from './shape';

/** Milliseconds between the add and the sheet that buys in one click. */
const ONE_CLICK_DELAY = 100;

interface IBottomButtonProps {
  dynamicState?: IBarState;
  onNotifyMe?: () => void;
  packCard?: IBuyNowOptions & { product?: IBaseProduct };
  actions?: IPageOperations;
  stickyButtonsConfig?: IStickyButtonsConfig;
}

/** Joins the buy bar to the cart, the choice of packs and the suggestions. */
export function BottomButton({ dynamicState, onNotifyMe, packCard, actions, stickyButtonsConfig }: IBottomButtonProps) {
  const [isPackSheetOpen, setIsPackSheetOpen] = useState(false);
  const isThisUpdating = useCartStore(isBeingUpdated(packCard?.product?.sku));
  const isCartUpdating = useCartStore((cart) => cart.isCartUpdating);
  const isOneClickCheckoutActive = useGetPaymentOptionsOneClickStore((oneClick) => oneClick.isBuyNowEligible);
  const { onBuyNow, reportBuyNow } = useBuyNow({ buyNowBottomSheetOpened: isPackSheetOpen });
  // The context is read directly because it may be absent when the bar is rendered outside a
  // navigator, where `useNavigation` would throw.
  const screen = use(NavigationContext);
  const oneClickTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting cancels a one-click sheet that is still waiting to open.
  useEffect(() => () => clearTimeout(oneClickTimer.current), []);

  function onAddToCart(product: ProductToBuy) {
    // The add starts before the suggestions are requested, and its result goes along as `isAdded`
    // without being awaited.
    const isAdded = onAddToCartV2({ product });
    analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source: 'PDP' });
    void openBottomSheetThroughFetchingWithSuggestionsApi({
      ...SUGGESTION_OCCASIONS.ADD_TO_CART,
      product,
      data: dynamicState?.bottomSheetProducts,
      isAdded,
    });
  }

  function handleOneClickCheckout(item: { readonly sku: string }, baseProduct?: IBaseProduct) {
    const store = useCartStore.getState();
    // With another piece on its way, the cart holds more than it tells.
    const isInCart = holdsOnePieceOf(item.sku, store.cart) && !isBeingUpdated(item.sku)(store);
    // One click needs a cart with nothing else in it. With one piece of another SKU, `totalItems`
    // is 1 and `isInCart` false, so the purchase takes the ordinary path.
    if ((store.cart.totalItems > 0 || store.isCartUpdating) && !isInCart) return void onBuyNow(item, baseProduct);
    // A piece already held doesn't go through `onBuyNow`, so the click has to be reported here.
    if (isInCart) reportBuyNow(item, baseProduct, true);
    followAddition(item.sku, isInCart ? fetchCart() : onBuyNow(item, baseProduct, true));
    const { setShowBuyNowBS } = useGetPaymentOptionsOneClickStore.getState();
    // The timer's id doubles as a flag: from here until the sheet is due, `isBuyingInOneClick` is
    // true and the bar ignores further presses.
    oneClickTimer.current = setTimeout(() => {
      oneClickTimer.current = undefined;
      // If another screen has taken the focus during the delay, the sheet stays closed; without a
      // navigation context it opens.
      setShowBuyNowBS(screen?.isFocused() ?? true);
    }, ONE_CLICK_DELAY);
  }

  // The add may be over before its sheet covers the bar.
  const isBuyingInOneClick = () =>
    oneClickTimer.current !== undefined || useGetPaymentOptionsOneClickStore.getState().showBuyNowBS;

  return (
    <>
      <PDPStickyButtons
        dynamicState={{ ...dynamicState, isCartUpdating: isThisUpdating }}
        isOneClickCheckoutActive={isOneClickCheckoutActive}
        stickyButtonsConfig={stickyButtonsConfig}
        actions={{
          ...actions,
          onNotifyMe,
          onAddToCart,
          onBuyNow,
          handleOneClickCheckout,
          isBuyingInOneClick,
          openPackCardBS: () => setIsPackSheetOpen(true),
        }}
      />
      {isPackSheetOpen && (
        <PackCardAccordion
          {...packCard}
          isVisible
          isCartUpdating={isCartUpdating}
          closePackCardBS={() => setIsPackSheetOpen(false)}
          onUpdateUpsellProduct={(pack, product) => void onBuyNow(pack, product)}
          isOneClickCheckoutActive={isOneClickCheckoutActive}
          handleOneClickCheckout={handleOneClickCheckout}
        />
      )}
    </>
  );
}
