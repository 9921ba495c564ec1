/*
 * Draws a loaded product: its sections, the delivery toast, the bar for buying, and the sheets for
 * booking and reviewing. usePageRecords turns the product and the page's state into what the
 * sections and sheets need, while useTopFirst gives the widgets to draw and tells when the top has
 * been drawn. The pay component, the sheets and the update of the route wait for that signal,
 * which leaves the first frame to the sections.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { lazyView } from '@/core/lazy';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import Loading from '@/lumo/src/components/common/Loading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { useRawUserStore } from '@/session/user';
import { DeliveryToast } from '@/shared/checkout/DeliveryToast';
import { PDPWidgetMap } from '@/shared/product/productPage';
import { ProductDynamicPage } from '@/widgets/runtime';

import { BuyBar } from './BuyBar';
import { useTopFirst } from './topFirst';
import { type IShownProduct, usePageRecords } from './usePageRecords';

// The page needn't wait for the pay engine, nor for its sheets.
const BuyNowComponent = lazyView(() =>
  import('@/shared/payments/one-click').then((oneClick) => oneClick.BuyNowComponent),
);
/**
 * The import is narrowed to one named export, so lazyView gets a promise of the component itself
 * and not of its module.
 */
const GenericAppointmentBottomSheet = lazyView(() =>
  import('@/shared/appointments/GenericAppointmentBottomSheet').then((sheet) => sheet.GenericAppointmentBottomSheet),
);
const WriteAReview = lazyView(() => import('@/shared/product/WriteAReview').then((sheet) => sheet.WriteAReview));

/**
 * Kept outside the component so that each render passes the same object.
 */
const PAGE = { pageName: 'PDP' } as const;

/** The product's sections, and under them the bar to buy it. */
export function LoadedProduct(shown: IShownProduct) {
  const { product, state } = shown;
  const route = useRoute<RouteProp<RouteParamList, 'ProductPage'>>();
  const navigation = useNavigation();
  const styles = useThemedStyleSheet(generateStyles);
  const isUserHydration = useRawUserStore((store) => store.isUserHydration);
  const { context, pageActions, bookingSheet, reviewSheet, oosDeliveryToastText } = usePageRecords(shown);
  const { PRODUCT_CHECK_PINCODE_TEXT } = useLocalisationContext();
  const { isDrawn, widgets } = useTopFirst(state.pageData?.widgets);
  // Has every open screen drawn again, so it comes after the first frame. A navigation to this screen, as after a login,
  // brings parameters without it.
  const isProductInRoute = route.params?.product === product;
  // setParams merges the product into the route, which makes the comparison above true and so ends
  // the cycle after one write. The comparison is by identity: a renewed product with the same sku
  // is a new object and is written again.
  useEffect(() => {
    if (isDrawn && !isProductInRoute) navigation.setParams({ product });
  }, [isDrawn, isProductInRoute, navigation, product]);

  // Virtual and discontinued products get no delivery toast.
  const isShipped = !product.isVirtual && !product.isDiscontinuedProduct;
  // An empty currentPincode counts as not checked yet. Pressing the toast scrolls to the pincode
  // section with a function that only the dynamic page can give, which is why the toast is drawn
  // through renderChildren. The bar stands after the page inside ClearOfKeyboard, so both share
  // the same space.
  return (
    <>
      <Loading isLoading={isUserHydration} mayLeave />
      {isDrawn && <BuyNowComponent isRx={product.isRx} oneClickCheckout={product.oneClickCheckout} route={route} />}
      <ClearOfKeyboard>
        <View style={styles.page}>
          <ProductDynamicPage
            widgets={widgets}
            widgetsData={state.pageData?.widgetData}
            pageWidgets={PDPWidgetMap}
            page={PAGE}
            addPageBottomSpacing
            scrollMap={state.scrollMap}
            additionalActions={pageActions}
            context={context}
            renderChildren={({ handleScrollToASection }) =>
              isShipped && (
                <DeliveryToast
                  stickyPdpButtonHeight={state.stickyPdpButtonHeight}
                  message={state.context.deliveryData?.toastText}
                  isCurrentPincodeChecked={state.currentPincode !== ''}
                  isOOS={product.outOfStock}
                  oosDeliveryToastText={oosDeliveryToastText}
                  subtext={PRODUCT_CHECK_PINCODE_TEXT}
                  actions={{ handleDeliveryToastScroll: () => handleScrollToASection('CHECK_DELIVERY_PINCODE') }}
                />
              )
            }
          />
        </View>
        <BuyBar {...shown} onNotifyMe={pageActions.onNotifyMe} />
      </ClearOfKeyboard>
      {isDrawn && <GenericAppointmentBottomSheet {...bookingSheet} />}
      {isDrawn && <WriteAReview {...reviewSheet} />}
    </>
  );
}

/**
 * With flex: 1 the page takes the height that the bar leaves.
 */
const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
  });
