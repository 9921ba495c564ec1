/*
 * Lays out a suggestion's price texts in one row, with the discount tag last and a tax note
 * beneath when the product asks for it. Nothing is calculated here: the product's own fields
 * decide which texts appear and which one is struck through.
 */
import { StyleSheet, View } from 'react-native';

import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { AtcSuggestionProduct } from '@/stores/suggestions';

/** The prices of a suggestion, which come as ready texts. */
export function PricingSummary({ product }: { product: AtcSuggestionProduct }) {
  // The default replaces only undefined, so an empty placeholder stays empty. With priceLabel
  // "399" and discountedPriceLabel "299", the bold text reads 299 and 399 follows struck through;
  // without a discounted price, 399 is bold and nothing is struck.
  const { isFree, placeholder = 'FREE', priceLabel, discountedPriceLabel, discountText, showMRPDisclaimer } = product;
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  return (
    <View>
      <View style={styles.prices}>
        {isFree && <Typography variant="body-base-bold">{placeholder}</Typography>}
        {!isFree && !!priceLabel && (
          <Typography variant="body-base-bold" testID="discountPrice">
            {discountedPriceLabel ?? priceLabel}
          </Typography>
        )}
        {!!discountedPriceLabel && (
          <Typography variant="tag-regular" style={styles.before} testID="actualPrice">
            {priceLabel}
          </Typography>
        )}
        <Tag label={discountText} backgroundColor={SUCCESS[100]} textColor={SUCCESS[500]} />
      </View>
      {showMRPDisclaimer && (
        <Typography variant="x-small" color={TEXT.DISABLED_TEXT}>
          MRP Inclusive of all Taxes
        </Typography>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    // One line: what doesn't fit is left out whole.
    prices: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: SIZE[0.5],
      rowGap: SIZE[1],
      maxHeight: 23,
      overflow: 'hidden',
    },
    before: { opacity: 0.3, textDecorationLine: 'line-through' },
  });
