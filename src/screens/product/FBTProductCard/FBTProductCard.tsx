import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { isBeingUpdated, useCartStore } from '@/stores/cart';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { BackgroundVideoPlayer } from './BackgroundVideoPlayer';
import { getFbtProductCardStyles } from './FBTProductCard.styles';
import { RatingsV1 } from './RatingsV1';
import { fbtProductCard } from './shape';

/** A product that is often bought with the one on show. */
export const FBTProductCard = behindShape(fbtProductCard, FBTProductCardView);

type Props = WidgetProps<
  typeof fbtProductCard,
  Pick<IProductPageActions, 'onAddToCart' | 'onProductCardClick'>,
  Pick<IProductPageContext, 'productCardConfig'> & { source: string; sectionName: string }
>;

const PRICE_STYLES = { discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' } as const;

function productOf({ urlKey = '', category = 'hair', types = {}, isRX = false, ...card }: Props) {
  const { image, title, rating, tag, pricing, concerns, sku } = card;
  return { image, title, rating, tag, pricing, concerns, sku, category, urlKey, types, isRX };
}

function FBTProductCardView(props: Props) {
  const { image, title, rating, pricing, ctaButtonText, reviewVideo, isCartUpdating, dynamicState, actions } = props;
  const { source = 'FBT', productCardConfig } = dynamicState;
  const styles = useThemedStyleSheet(getFbtProductCardStyles, { ...productCardConfig, hasVideo: !!reviewVideo });
  const { PRODUCT_ADD_CART_LABEL } = useLocalisationContext();
  const product = productOf(props);

  function add() {
    if (!product.sku || isCartUpdating || isBeingUpdated(product.sku)(useCartStore.getState())) return;
    actions.onAddToCart?.(product, source);
  }
  const openProduct = () => actions.onProductCardClick?.(product, source);

  return (
    <CustomPressable
      // Screen readers reach the button by itself, and open the product by its title.
      accessible={false}
      accessibilityLabel="productCart"
      testID="productCart"
      activeOpacity={0.9}
      style={styles.frame}
      onPress={openProduct}
    >
      <View>
        {reviewVideo ? (
          <>
            <View style={styles.video}>
              <BackgroundVideoPlayer uri={reviewVideo} />
            </View>
            <View style={styles.thumbnailShadow}>
              <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.thumbnail} />
            </View>
          </>
        ) : (
          <OptimizedImage source={{ uri: image }} viewWidth="FULL" style={styles.picture} />
        )}
        <View style={styles.texts}>
          <RatingsV1 rating={rating?.rating} count={rating?.count} starSize={18} />
          <CustomPressable activeOpacity={0.9} onPress={openProduct}>
            <Typography variant="body-base-regular" numberOfLines={2}>
              {title}
            </Typography>
          </CustomPressable>
          {pricing && (
            <PricingSummary
              actualPrice={pricing.actualPrice}
              discountedPrice={pricing.discountedPrice}
              displayDiscountedPrice={Number(pricing.displayDiscountedPrice)}
              discountText={pricing.discountText}
              isFree={pricing.isFree}
              placeholder={pricing.placeholder}
              pricingVariantConfig={PRICE_STYLES}
            />
          )}
        </View>
      </View>
      <CustomPressable
        accessibilityLabel={`${ctaButtonText || PRODUCT_ADD_CART_LABEL}: ${title ?? ''}`}
        style={styles.button}
        onPress={add}
      >
        <Typography variant="cta-label-sm" numberOfLines={1} style={styles.label}>
          {ctaButtonText}
        </Typography>
      </CustomPressable>
    </CustomPressable>
  );
}

FBTProductCardView.actions = ['onAddToCart', 'onProductCardClick'];
FBTProductCardView.context = ['sectionName', 'productCardConfig'];
