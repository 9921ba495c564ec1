/*
 * Chooses what the bottom bar offers for a product: the discontinued button, the buying buttons or
 * the notify button. `BuyButtons` holds back presses that would start a purchase twice and
 * remembers which button was pressed last, since the update flag alone can't say where the spinner
 * belongs. The purchases themselves are left to the operations in `actions`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { isBeingUpdated, useCartStore } from '@/stores/cart';
import {
  type AtcSheetProducts,
  openBottomSheetThroughFetchingWithSuggestionsApi,
  SUGGESTION_OCCASIONS,
} from '@/stores/suggestions';
import { defaultProduct, type IBaseProduct } from '@/utils/product';

import { BarButton } from './BarButton';
import { DiscontinuedButton, NotifyMeButton } from './closedProductButtons';
import { type OnBottomPDPCtaClick, PDPConfigButtons } from './PDPConfigButtons';
import type { IDiscontinuedProductCta, IStickyButtonsConfig } from './shape';

export type ProductToBuy = IBaseProduct & { readonly sku: string };

export interface IBarState {
  category?: string;
  product?: IBaseProduct;
  /** The page offers no packs, so "Buy Now" buys the product itself. */
  revertToDefault?: boolean;
  /**
   * Goes to the suggestions sheet as its `data` after an add or a purchase; the field below serves
   * the notify button.
   */
  bottomSheetProducts?: AtcSheetProducts;
  notifyMeBottomSheetProducts?: AtcSheetProducts;
  discontinuedProductCta?: IDiscontinuedProductCta;
}

export interface IPageOperations {
  onBottomPDPCtaClick?: OnBottomPDPCtaClick;
  /**
   * Receives the measured height of the bar, which is absolutely positioned and so takes up no
   * room in the page's own layout.
   */
  setStickyPdpButtonHeight?: (height: number) => void;
}

interface IPDPStickyButtonsProps {
  /** `isCartUpdating` tells of this product only. */
  dynamicState?: IBarState & { isCartUpdating?: boolean };
  isOneClickCheckoutActive?: boolean;
  stickyButtonsConfig?: IStickyButtonsConfig;
  actions?: IPageOperations & {
    onAddToCart?: (product: ProductToBuy) => void;
    onBuyNow?: (product: ProductToBuy) => Promise<boolean>;
    openPackCardBS?: () => void;
    handleOneClickCheckout?: (product: ProductToBuy) => void;
    isBuyingInOneClick?: () => boolean;
    onNotifyMe?: () => void;
  };
}

/** The bar at the bottom edge of a product's page. */
export function PDPStickyButtons(props: IPDPStickyButtonsProps) {
  const { dynamicState = {}, actions } = props;
  const product: IBaseProduct = dynamicState.product ?? defaultProduct;
  const styles = useThemedStyleSheet(generateStyles);

  function buttons() {
    // Tested before the stock, so a discontinued product gets its own button whatever `outOfStock`
    // says.
    if (product.isDiscontinuedProduct) return <DiscontinuedButton {...dynamicState.discontinuedProductCta} />;
    // Only what is known to be in stock is sold.
    if (product.outOfStock === false) return <BuyButtons {...props} product={{ ...product, sku: product.sku ?? '' }} />;
    const suggestions = dynamicState.notifyMeBottomSheetProducts;
    return <NotifyMeButton product={product} suggestions={suggestions} onNotifyMe={actions?.onNotifyMe} />;
  }

  return (
    <View
      testID="buyBar"
      style={styles.bar}
      onLayout={({ nativeEvent }) => actions?.setStickyPdpButtonHeight?.(nativeEvent.layout.height)}
    >
      {buttons()}
    </View>
  );
}

PDPStickyButtons.actions = ['onAddToCart', 'onBuyNow'];
PDPStickyButtons.context = ['category', 'product'];

function BuyButtons({
  product,
  dynamicState: { isCartUpdating = false, revertToDefault, bottomSheetProducts } = {},
  isOneClickCheckoutActive,
  stickyButtonsConfig,
  actions = {},
}: IPDPStickyButtonsProps & { product: ProductToBuy }) {
  const { PRODUCT_ADD_CART_LABEL, PRODUCT_BUY_LABEL } = useLocalisationContext();
  // Starting at 'add' puts the spinner on "Add to Cart" when an update of this product was begun
  // elsewhere, before any press here.
  const [pressedLast, setPressedLast] = useState<'add' | 'buy'>('add');

  function onAddToCart() {
    // The store is read afresh, as a second quick press can come before a render has brought
    // `isCartUpdating` up to date. That press is ignored, so one piece is added.
    if (isBeingUpdated(product.sku)(useCartStore.getState()) || actions.isBuyingInOneClick?.()) return;
    setPressedLast('add');
    actions.onAddToCart?.(product);
  }

  function onBuyNow() {
    // Unlike an add, this isn't refused while the product is being updated: the press still takes
    // effect and moves the spinner to this button.
    if (actions.isBuyingInOneClick?.()) return;
    setPressedLast('buy');
    // Packs come first even with one click active, because the pack sheet has a one-click path of
    // its own.
    if (!revertToDefault) return actions.openPackCardBS?.();
    if (isOneClickCheckoutActive) return actions.handleOneClickCheckout?.(product);
    // `onBuyNow` runs while this argument is being built, so the purchase starts before the
    // suggestions are asked for.
    void openBottomSheetThroughFetchingWithSuggestionsApi({
      ...SUGGESTION_OCCASIONS.BUY_NOW,
      product,
      data: bottomSheetProducts,
      isAdded: actions.onBuyNow?.(product),
    });
  }

  // If "Add to Cart" and then "Buy Now" are pressed during one update, `pressedLast` goes from
  // 'add' to 'buy' and the spinner moves along; once the update ends, neither is busy.
  const waitingFor = isCartUpdating ? pressedLast : undefined;
  // Shared by both layouts, so a configured BUY_NOW button has the same label and spinner as the
  // standard one.
  const buyNow = { label: PRODUCT_BUY_LABEL, isBusy: waitingFor === 'buy' };
  // The configuration replaces both standard buttons, even when it lists none.
  if (stickyButtonsConfig?.enableCustomConfig) {
    return (
      <PDPConfigButtons
        state={{ ctas: stickyButtonsConfig.ctas, isCartUpdating, CTAContentForBuyNow: buyNow }}
        actions={{ onBottomPDPCtaClick: actions.onBottomPDPCtaClick, onBuyNow, onAddToCart }}
      />
    );
  }
  return (
    <>
      <BarButton
        label={PRODUCT_ADD_CART_LABEL}
        isBusy={waitingFor === 'add'}
        isOutlined
        onPress={onAddToCart}
        testID="addToCart"
        labelTestID="addToCartCta"
      />
      <BarButton {...buyNow} onPress={onBuyNow} testID="buyNow" labelTestID="buyNowCta" />
    </>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      flexDirection: 'row',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      borderTopLeftRadius: BORDER_RADIUS[0.5],
      borderTopRightRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.25)}`,
    },
  });
