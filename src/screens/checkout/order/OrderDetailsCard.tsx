/*
 * Draws one ordered product as a row with its picture, title, quantity and price. The pricing
 * decides two things: the text of the price, and whether the row can be pressed. A press hands the
 * product back to the caller, which decides where it leads.
 */
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

export interface IOrderedProduct {
  image?: string;
  title?: string;
  /**
   * Missing or 0, the line for it is left out.
   */
  quantity?: number;
  /**
   * `freeProduct` outweighs both prices, in the text as well as for the press.
   */
  pricing?: { actualPrice?: number; discountedPrice?: number; freeProduct?: boolean };
}

export interface IOrderDetailsCardProps {
  product: IOrderedProduct;
  /**
   * The source handed over is the fixed text 'Order Summary'.
   */
  actions?: { onProductCardClick?: (product: IOrderedProduct, source: string) => void };
  /** It has no line under it. */
  isLastElement?: boolean;
}

/**
 * Used only when a product has no image of its own.
 */
const ANY_PRODUCT = imageUrl('sample-product');

/**
 * With an actual price of 500 and a discounted one of 400, the 400 shows. A discounted price of 0
 * counts as none, so the 500 shows; what costs nothing has to be marked by `freeProduct`.
 */
function priceOf({ actualPrice, discountedPrice, freeProduct }: IOrderedProduct['pricing'] = {}): string {
  if (freeProduct) return 'FREE';
  const price = discountedPrice || actualPrice;
  return `₹${price === undefined ? '' : formatPrice(price)}`;
}

export function OrderDetailsCard({ product, actions, isLastElement = false }: IOrderDetailsCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { image = ANY_PRODUCT, title, quantity, pricing } = product;
  // Only what is sold has a page.
  const isSold = (pricing?.actualPrice ?? 0) > 0 && !pricing?.freeProduct;
  // An actual price of 0 or none at all disables the press, and so does a free product that has a
  // price.
  return (
    <CustomPressable
      disabled={!isSold}
      style={[styles.card, !isLastElement && styles.divided]}
      onPress={() => actions?.onProductCardClick?.(product, 'Order Summary')}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      <View style={styles.words}>
        <Typography testID="prorductName" variant="body-base-regular">
          {title}
        </Typography>
        {!!quantity && (
          <Typography testID="prorductQuantity" variant="tag-regular" style={styles.quantity}>
            {` Quantity: ${quantity}`}
          </Typography>
        )}
        <Typography variant="body-base-bold">{priceOf(pricing)}</Typography>
      </View>
    </CustomPressable>
  );
}

/**
 * The words take the width that the picture leaves, so a long title wraps instead of pushing past
 * the edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      marginHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
    },
    divided: { borderBottomWidth: STROKE[1], borderColor: COLOR.DIVIDERS.LIGHT },
    image: { width: SIZE[8], height: SIZE[8], borderRadius: BORDER_RADIUS[1] },
    words: { flex: 1, gap: SIZE[0.25] },
    quantity: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
