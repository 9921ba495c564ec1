/*
 * Shows one suggested product with a button that puts it into the cart. The product flows in from
 * the carousel and presses flow out through the actions, while the cart store tells the button
 * whether a change is under way and whether it concerns this product. That the product was added
 * is remembered by the card itself, so it lasts only as long as the card stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { Button, TaggedImage } from '@/shared/product/RecommendationCard';
import { isCartChanging, useCartStore } from '@/stores/cart';
import { type AtcSuggestionProduct, SUGGESTION_OCCASIONS } from '@/stores/suggestions';

import { PricingSummary } from './PricingSummary';

export interface ISuggestionActions {
  /** Resolves to whether the product got into the cart. */
  onAddToCart: (product: AtcSuggestionProduct, source: string) => Promise<boolean>;
  /**
   * The key is optional because a product may come without one; the card passes on whatever it
   * has.
   */
  onProductCardClick: (urlKey?: string) => void;
}

/** One suggestion. Its button lies beside what opens the preview: a disabled one would pass presses on. */
export function ProductCard({ product, actions }: { product: AtcSuggestionProduct; actions: ISuggestionActions }) {
  const {
    sku,
    urlKey,
    name,
    image,
    rating,
    discountText,
    ctaButtonText = 'Add To Cart',
    addedText = 'Added',
  } = product;
  const styles = useThemedStyleSheet(generateStyles);
  const isCartUpdating = useCartStore((cart) => cart.isCartUpdating);
  // Compares by sku, so the loading state shows on the card whose product is being updated, while
  // isCartUpdating reaches every card.
  const isBeingAdded = useCartStore(({ itemBeingUpdated }) => itemBeingUpdated === sku);
  const [productAddedToCart, setProductAddedToCart] = useState(false);

  async function add() {
    // Asked at the moment of the press, since the value from the last render may lag behind the
    // store.
    if (isCartChanging()) return;
    // The card is marked only after the promise resolves to true; on false it stays as it was and
    // can be pressed again.
    if (await actions.onAddToCart(product, SUGGESTION_OCCASIONS.ADD_TO_CART.source)) setProductAddedToCart(true);
  }

  return (
    <View style={styles.card}>
      <CustomPressable activeOpacity={0.9} style={styles.product} onPress={() => actions.onProductCardClick(urlKey)}>
        <TaggedImage image={image} ratingTag={rating} discountText={discountText} />
        <Typography variant="body-base-regular" numberOfLines={2} style={styles.name} testID="productName">
          {name}
        </Typography>
        <PricingSummary product={product} />
      </CustomPressable>
      <Button
        label={ctaButtonText}
        addedText={addedText}
        isLoading={isBeingAdded}
        isCartUpdating={isCartUpdating}
        productAddedToCart={productAddedToCart}
        isSolidBg
        fullWidth
        onClick={() => void add()}
        testID={ctaButtonText}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { flexGrow: 1, gap: SIZE[1] },
    product: { flexGrow: 1, gap: SIZE[0.75] },
    name: { flexGrow: 1 },
  });
