/*
 * Draws a product's picture, name, note and price, and wraps that same content in one of three
 * rows. A kit's row reports presses to its parent, a row with a preview opens a bottom sheet
 * through the app's actions, and the rest can't be pressed. The component holds no state of its
 * own, so whether a kit is open comes in through the props.
 */
import { StyleSheet, View } from 'react-native';

import { useAppActions } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DisclosureChevron } from '@/lumo/src/components/common/DisclosureChevron';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

import type { RecommendedProduct } from './shape';

interface Props {
  product?: RecommendedProduct;
  /**
   * Takes effect only when the product has both a price and a discounted price other than zero.
   */
  showStrikeOffPrice?: boolean;
  /** The row is a kit's, and a press shows or hides what is in it. */
  showExpand?: boolean;
  /**
   * The parent owns this state and has to change it in `onExpand`; a press alone doesn't turn the
   * chevron.
   */
  isExpanded?: boolean;
  onExpand?: () => void;
  /**
   * Has no effect on a kit's row, nor on a product without a `urlKey`.
   */
  showProductPreviewBottomSheet?: boolean;
}

/** One product of a treatment plan, with its price. */
export function TreatmentRecommendationProduct({
  product,
  showStrikeOffPrice = false,
  showExpand = false,
  isExpanded = false,
  onExpand,
  showProductPreviewBottomSheet = false,
}: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const { handleAppAction } = useAppActions();
  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render, with or without a product.
  if (!product) return null;

  const { urlKey, image, name, info, price, discountedPrice } = product;
  // `||` makes a discounted price of 0 count as none. With 500 and 400, the row shows 400 and can
  // strike out 500; with 500 and 0, it shows 500 and strikes out nothing. With neither price, no
  // amount is drawn.
  const shownPrice = discountedPrice || price;
  const content = (
    <>
      <OptimizedImage
        source={{ uri: image?.[0] }}
        viewWidth="SMALL"
        style={styles.picture}
        testID="treatmentRecommendationsProductsImage"
      />
      <View style={styles.texts}>
        <Typography variant="body-base-regular" numberOfLines={2} testID="treatmentRecommendationsProductName">
          {name}
        </Typography>
        {!!(info?.prefix || info?.label) && (
          <Typography variant="tag-regular" numberOfLines={2} color={COLOR.TEXT.SECONDARY_TEXT}>
            {!!info.prefix && (
              <Typography variant="tag-bold" color={COLOR.TEXT.BRAND_TEXT}>{`${info.prefix} `}</Typography>
            )}
            {info.label}
          </Typography>
        )}
      </View>
      <View style={styles.end}>
        <View style={styles.prices}>
          {showStrikeOffPrice && !!discountedPrice && price !== undefined && (
            <Typography variant="tag-regular" style={styles.struck} testID="treatmentRecommendationsProductPrice">
              {`₹${formatPrice(price)}`}
            </Typography>
          )}
          {shownPrice !== undefined && (
            <Typography variant="body-base-bold" testID="treatmentRecommendationsProductDiscountPrice">
              {`₹${formatPrice(shownPrice)}`}
            </Typography>
          )}
        </View>
        {showExpand && (
          <View style={styles.expand} testID="treatmentRecommendationsProductListIconButton">
            <DisclosureChevron isOpen={isExpanded} color={COLOR.PRIMARY[500]} />
          </View>
        )}
      </View>
    </>
  );

  // This case comes first, so a kit's row expands even when the preview is also asked for.
  if (showExpand) {
    return (
      <CustomPressable aria-expanded={isExpanded} style={styles.row} onPress={() => onExpand?.()}>
        {content}
      </CustomPressable>
    );
  }
  // The sheet finds its product by `urlKey`, so without one the row stays plain rather than
  // becoming a press that leads nowhere.
  if (!showProductPreviewBottomSheet || !urlKey) return <View style={styles.row}>{content}</View>;

  const actionData = { type: 'MINI_PRODUCT_PAGE_BOTTOMSHEET', urlKey, source: 'Form Report' };
  return (
    <CustomPressable
      style={styles.row}
      onPress={() => void handleAppAction({ action: 'OPEN_BOTTOM_SHEET', actionData })}
    >
      {content}
    </CustomPressable>
  );
}

/**
 * `texts` takes the width left between the fixed picture and the prices, so a long name wraps, up
 * to two lines, instead of pushing the prices out.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1.5] },
    picture: { width: SIZE[8], height: SIZE[8], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1 },
    end: { alignItems: 'flex-end', gap: SIZE[1] },
    prices: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    struck: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    expand: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[3.5],
      height: SIZE[3.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[100],
    },
  });
