/*
 * Shows the main facts of a product: rating line, name, subtitle, price and gift chip. The product
 * comes in dynamicState, while the units sold and the gift offer come from the widget's own data.
 * A discontinued product takes a shorter path that ends with its greyed name. A press on the
 * rating scrolls to the ratings section and then tells the caller.
 */
import { noop } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import DashedChip from '@/lumo/src/components/common/DashedChip';
import PricingSummaryV2 from '@/lumo/src/components/common/PricingSummaryV2';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { defaultProduct, type IBaseProduct } from '@/utils/product';

import { RatingLine } from './RatingLine';
import type { productDescription } from './shape';

export interface IProductDescriptionProps {
  /**
   * Partial, so a field may be missing. The gift offer is spread into the chip, and spreading
   * undefined adds nothing.
   */
  data?: Partial<Shaped<typeof productDescription>>;
  /**
   * Without a product, defaultProduct is shown. Pricing is on unless showProductPricing is false.
   */
  dynamicState?: { product?: IBaseProduct; showProductPricing?: boolean };
  actions?: { onRatingClick?: () => void; handleScrollToASection?: (section: string) => void };
}

/** A product's rating, name and price. */
export function ProductDescription({ data = {}, dynamicState = {}, actions = {} }: IProductDescriptionProps) {
  const { showProductPricing = true } = dynamicState;
  const product: IBaseProduct = dynamicState.product ?? defaultProduct;
  // noop also marks a missing onRatingClick, which is compared with it by identity further down.
  const { onRatingClick = noop, handleScrollToASection = noop } = actions;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;

  // Leaves before the rating, price and gift are built. The hooks above have already run, as they
  // must on both paths.
  if (product.isDiscontinuedProduct) {
    return (
      <View style={[styles.column, styles.alone]}>
        <Typography testID="productName" variant="heading-sm-bold" color={COLOR.TEXT.DISABLED_TEXT}>
          {product.title}
        </Typography>
      </View>
    );
  }

  // Handed to RatingLine when onRatingClick was given; a scroll handler alone doesn't make the
  // rating pressable.
  function showRatings() {
    handleScrollToASection('RATING_AGGREGATION');
    onRatingClick();
  }

  return (
    <View style={styles.column}>
      <RatingLine
        rating={product.rating}
        unitsSold={data.unitsSold}
        onPress={onRatingClick === noop ? undefined : showRatings}
      />
      <Typography testID="productName" variant="heading-sm-bold" style={styles.name}>
        {product.title}
      </Typography>
      {!!product.subtitle && (
        <Typography testID="productSubtitle" variant="tag-regular" style={styles.subtitle}>
          {product.subtitle}
        </Typography>
      )}
      {showProductPricing && (
        <View style={styles.price}>
          <PricingSummaryV2
            {...product.pricing}
            showMRPDisclaimer
            pricingVariantConfig={{ discountPriceVariant: 'heading-sm-bold', actualPriceVariant: 'subheading-regular' }}
            config={{ discountTextBgColor: COLOR.SUCCESS[100], discountTextColor: COLOR.SUCCESS[500] }}
          />
          <DashedChip
            {...data.giftOffer}
            config={{ textColorOpacity: 0.7, width: 'auto', height: SIZE[5], letterSpacing: 0 }}
          />
        </View>
      )}
    </View>
  );
}

ProductDescription.context = ['product', 'index', 'sectionName'];
ProductDescription.actions = ['onRatingClick', 'onComponentInView', 'handleScrollToASection'];

/**
 * The alone style adds the room at the top that the rating line's own padding gives on the longer
 * path.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { alignSelf: 'stretch', marginTop: SIZE[0.5], marginHorizontal: SIZE[2], marginBottom: SIZE[2] },
    alone: { paddingTop: SIZE[2] },
    name: { marginTop: SIZE[0.25] },
    subtitle: { marginTop: 7, marginBottom: SIZE[0.75] },
    price: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: SIZE[1] },
  });
