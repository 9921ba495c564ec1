/*
 * Connects the recommendation band to a page widget. The widget's data is checked against a shape
 * before the view is drawn, and the view adds the cart's progress, the app's card look and its two
 * callbacks. A card press is recorded and then runs the actions the page sent, aimed at the
 * pressed product. Adding goes to the cart store.
 */
import { StyleSheet, View } from 'react-native';

import { useAppActions } from '@/actions';
import { useAppConfig } from '@/config/appConfig';
import { appAction } from '@/core/actions';
import { list, needed, orElse, record } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IRecommendedSummary } from '@/shared/product/RecommendationCard';
import { onAddToCartV2 } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useCartProgress } from '@/widgets/common/ProductGrid';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CartRecommendationContainer, type IAddRequest } from './CartRecommendationContainer';
import { recommendationGroups } from './groups';

/**
 * The groups are required, while missing actions become an empty list, so the view can map over
 * them without a check.
 */
export const contactsOrders = record({
  recommended: needed(recommendationGroups),
  /** Run for the product whose card is pressed. */
  actions: orElse(list(appAction), []),
});
const productRecommendation = record({ widgetData: needed(contactsOrders) });

/** What the customer's contacts order. */
export const ProductRecommendation = behindShape(productRecommendation, ProductRecommendationView);

/**
 * The request is not awaited: the event records the press and says nothing of whether the cart
 * took the product. Needing no props, the function lives outside the component and stays the same
 * between renders.
 */
function onAddToCart(request: IAddRequest) {
  void onAddToCartV2(request);
  analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product: request.product, source: 'ContactSyncList' });
}

function ProductRecommendationView({
  widgetData: { recommended, actions },
}: WidgetProps<typeof productRecommendation>) {
  const styles = useThemedStyleSheet(generateStyles);
  const progress = useCartProgress();
  const productCardConfig = useAppConfig()?.productCardConfig;
  const { handleAppActions } = useAppActions();

  // Each action is copied with the product's urlKey added, because the originals belong to the
  // widget's data and serve the next press too. With A1 pressed, `{ path: 'Page' }` becomes `{
  // path: 'Page', urlKey: 'A1' }`. An action without data ends up with the urlKey alone.
  function onProductCardClick(product: IRecommendedSummary, source: string) {
    analytics.trigger(EVENT_MAP.PRODUCT_CARD_CLICKED, { product, source });
    handleAppActions(actions.map((it) => ({ ...it, actionData: { ...it.actionData, urlKey: product.urlKey } })));
  }

  return (
    <View style={styles.box}>
      <CartRecommendationContainer
        {...progress}
        products={recommended}
        productCardConfig={productCardConfig}
        actions={{ onAddToCart, onProductCardClick }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ box: { marginTop: SIZE[4], marginBottom: SIZE[2] } });
