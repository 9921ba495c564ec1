/*
 * Draws one product's tile: image with rating or sold-out band, texts, price and a cart button.
 * The incoming state is turned into a single product record, which the tile shows and hands to the
 * handlers. A press on the tile or its title opens the product, while a press on the button adds
 * or removes it, depending on isAdded. The card keeps no state of its own; what the cart is doing
 * and what the configurations say come in as props.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummaryV2 from '@/lumo/src/components/common/PricingSummaryV2';
import { RatingStar } from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { type IOutOfStockTexts, useOutOfStockTexts } from '@/widgets/common/OutOfStock';
import { type ICardLook, namesForTesters, ProductCardButton, useProductButton } from '@/widgets/common/ProductCard';

import { generateStyles } from './ProductCard.styles';
import { type IGridProductRecord, productRecordOf } from './productRecord';
import type { IGridProduct } from './shape';

export interface IProductCardActions {
  /**
   * The second argument is the record's own from field.
   */
  onCardClick?: (product: IGridProductRecord, from: string) => void;
  onCtaClick?: (product: IGridProductRecord, source: 'ShopPage') => void;
  handleProductRemove?: (product: IGridProductRecord) => void;
}

/** What the configurations say of all cards. */
export interface ICardSettings {
  /**
   * Without resizeModeImage the image is shown with "contain".
   */
  productCardConfig?: ICardLook & { resizeModeImage?: string };
  outOfStockProduct?: IOutOfStockTexts;
}

interface IProductCardProps {
  /**
   * The product's fields, the settings and the source arrive merged in one object, so their names
   * mustn't collide.
   */
  state: IGridProduct & ICardSettings & { source?: string };
  actions?: IProductCardActions;
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string;
}

/** A product's tile where a bar of categories takes a part of the width. */
export function ProductCard({ state, actions, isCartUpdating, updatingItemId }: IProductCardProps) {
  const { OUT_OF_STOCK_TEXT } = useLocalisationContext();
  // Ratings show by default, except one that is 0 as a number, such as "0".
  const { ctaLabel = 'Add to Cart', outOfStock, isAdded, addedCtaLabel, showRating = true, productCardConfig } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  // An empty localised text becomes undefined instead of counting as a label. The configured texts
  // are spread last, so an outOfStockLabel among them replaces the localised one.
  const texts = useOutOfStockTexts({ outOfStockLabel: OUT_OF_STOCK_TEXT || undefined, ...state.outOfStockProduct });
  const product = productRecordOf(state, state.source ?? '');
  // Both are needed for the added look. With isAdded and an empty addedCtaLabel the button still
  // reads ctaLabel, yet a press removes the product, because onAdd looks at isAdded alone. The
  // name for testers stays ctaLabel in either state.
  const showsAdded = !!isAdded && !!addedCtaLabel;
  // Falsy for a product in stock, which a style array simply ignores. It fades the image, the
  // rating and the texts, but not the band or the button.
  const dimmed = outOfStock && styles.soldOut;

  // The result is spread into the button below; isAdded and the colours are added there, after the
  // spread, and so take precedence.
  const button = useProductButton({
    product,
    outOfStock,
    texts,
    label: showsAdded ? addedCtaLabel : ctaLabel,
    isCartUpdating,
    updatingItemId,
    // Serves removal as well: the first line returns after adding, and what follows it runs only
    // for a product that is already added.
    onAdd() {
      if (!isAdded) return actions?.onCtaClick?.(product, 'ShopPage');
      handleFeedback({ type: FEEDBACK_STYLES.RIGID });
      actions?.handleProductRemove?.(product);
    },
  });
  // Shared by the tile and the title. The inner pressable takes a touch on the title, so the
  // product opens once.
  const openProduct = () => actions?.onCardClick?.(product, product.from);

  return (
    <CustomPressable
      // Screen readers reach the button by itself, and open the product by its title.
      accessible={false}
      activeOpacity={0.9}
      style={styles.card}
      onPress={openProduct}
      testID="gridProductCard"
    >
      <View style={styles.imageBox}>
        {outOfStock && (
          <View style={styles.soldOutBand}>
            <Typography variant="tag-bold">{texts.outOfStockLabel}</Typography>
          </View>
        )}
        <OptimizedImage
          source={{ uri: product.image }}
          viewWidth="HALF"
          resizeMode={productCardConfig?.resizeModeImage ?? 'contain'}
          style={[styles.image, dimmed]}
          testID="productImage"
          accessibilityLabel="productImage"
        />
        {showRating && Number(product.Rating) !== 0 && (
          <View style={[styles.rating, dimmed]}>
            <RatingStar size={SIZE[1] + SIZE[0.5]} fill={COLOR.RATING_STAR.LIGHT} />
            <Typography variant="x-small">{product.Rating}</Typography>
          </View>
        )}
      </View>
      <View style={[styles.texts, dimmed]}>
        <Typography variant="tag-regular" numberOfLines={1} style={styles.concern}>
          {product.concerns.trim()}
        </Typography>
        <View style={styles.title}>
          <CustomPressable activeOpacity={0.9} onPress={openProduct}>
            <Typography variant="body-base-bold" numberOfLines={2}>
              {product.name}
            </Typography>
          </CustomPressable>
        </View>
        <PricingSummaryV2
          {...product.pricing}
          isFree={state.isFree}
          placeholder={state.placeholder}
          showMRPDisclaimer={state.showMRPDisclaimer}
          pricingVariantConfig={{ discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' }}
          config={{ discountTextBgColor: COLOR.SUCCESS[100], discountTextColor: COLOR.SUCCESS[500] }}
        />
      </View>
      <View {...namesForTesters(ctaLabel)} style={styles.button}>
        <ProductCardButton
          {...button}
          isAdded={showsAdded}
          isSolidBg={productCardConfig?.isSolidBg}
          ctaColors={productCardConfig?.ctaColors}
        />
      </View>
    </CustomPressable>
  );
}
