/*
 * Lays recommended products out as a horizontal slider of cards. The band and its "View All" sheet
 * both draw their rows with it, handing over the products and one set of card settings. What the
 * carousel doesn't use itself passes on to each ProductCard.
 */
import { StyleSheet, View } from 'react-native';

import { sideMargin } from '@/lumo/src/components/common/ResponsiveContainer';
import ResponsiveSlider, { ResponsiveSliderContainer } from '@/lumo/src/components/common/ResponsiveSlider';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import {
  type IRecommendationCardSettings,
  type IRecommendedProduct,
  ProductCard,
} from '@/shared/product/RecommendationCard';

/**
 * The card's own `config` is taken out here and comes back as `productCardConfig`, which
 * renderItem hands over under the old name.
 */
export interface ICarouselProps extends Omit<IRecommendationCardSettings, 'config'> {
  products?: readonly IRecommendedProduct[];
  initialProductsToRender?: number;
  productCardConfig?: IRecommendationCardSettings['config'];
}

/**
 * Both maps share the same keys and must be changed together. The half in each count leaves a card
 * cut off at the edge, which shows that the row scrolls.
 */
const CARDS = {
  visibleNoOfCards: { 320: 2.5, 360: 2.5, 492: 2.5, 576: 3.5, 768: 3.5, 1024: 4.5 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

/** A product may be recommended twice. */
export const safeKeyGenerator = ({ urlKey = '' }: { urlKey?: string }, index: number): string => `${urlKey}-${index}`;

/**
 * The shared settings are spread after the item, so a setting wins over a product field of the
 * same name, and `config` wins over both.
 */
export function CartRecommendationCarousel(props: ICarouselProps) {
  const { products, initialProductsToRender = 10, productCardConfig, ...card } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const pageMargin = sideMargin(useTheme(), 0);
  // This covers a missing list as well as an empty one, and comes after the hooks so that their
  // order holds.
  if (!products?.length) return null;
  return (
    <ResponsiveSliderContainer margin={0}>
      <ResponsiveSlider
        pageMargin={pageMargin}
        sliderConfig={CARDS}
        data={products}
        keyExtractor={safeKeyGenerator}
        initialNumToRender={initialProductsToRender}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <View style={styles.slot}>
            <ProductCard {...item} {...card} config={productCardConfig} />
          </View>
        )}
      />
    </ResponsiveSliderContainer>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { paddingHorizontal: SIZE[2] },
    // The plus button stands out over the card's corner.
    slot: { flexGrow: 1, paddingTop: SIZE[2], paddingRight: SIZE[0.75] },
  });
