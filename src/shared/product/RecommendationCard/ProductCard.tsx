import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PricingSummaryV2 from '@/lumo/src/components/common/PricingSummaryV2';
import { RatingStar } from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { isCartChanging } from '@/stores/cart';
import type { ICardLook } from '@/widgets/common/ProductCard';

import { ADD_TO_CART, Button } from './Button';
import { Concerns } from './Concerns';
import { PlusIcon } from './icons';
import { generateStyles } from './ProductCard.styles';
import { type IRecommendedProduct, type IRecommendedSummary, summaryOf } from './shape';
import { TaggedImage } from './TaggedImage';

export interface IRecommendationCardSettings {
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string | null;
  actions?: {
    onAddToCart?: (product: IRecommendedSummary) => void;
    onProductCardClick?: (product: IRecommendedSummary, from: string) => void;
  };
  /** The list that shows the card, as events name it. */
  from?: string;
  config?: ICardLook;
  /** A small button on the picture's corner, in place of a wide one under the card. */
  isPlusIcon?: boolean;
}

const PRICE_STYLES = { discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' } as const;

/** The small card of a recommended product. Its button lies beside what opens the product: a disabled one would pass presses on. */
export const ProductCard = memo(function ProductCard(props: IRecommendedProduct & IRecommendationCardSettings) {
  const { For: forWhom, ctaButtonText = ADD_TO_CART, actions, from = '', config, isPlusIcon = true } = props;
  const { isCartUpdating = false, updatingItemId } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  const summary = summaryOf(props);
  const { image, title, rating, pricing, concerns, sku } = summary;
  const isUpdating = sku !== '' && isCartUpdating && updatingItemId === sku;

  function add(): void {
    if (sku && !isCartChanging()) actions?.onAddToCart?.(summary);
  }

  return (
    <View style={styles.card}>
      <CustomPressable
        activeOpacity={0.9}
        style={styles.product}
        onPress={() => actions?.onProductCardClick?.(summary, from)}
        testID="productCart"
      >
        <TaggedImage image={image} />
        {!!rating?.rating && (
          <View style={styles.ratingChip}>
            <RatingStar size={12} stroke="" />
            <Typography variant="tag-bold">{rating.rating}</Typography>
          </View>
        )}
        <View style={styles.body}>
          {forWhom ? (
            <Typography variant="tag-regular" numberOfLines={1} style={styles.forWhom}>
              {forWhom}
            </Typography>
          ) : (
            <Concerns concerns={concerns} />
          )}
          <Typography variant="body-base-bold" numberOfLines={2} testID="productName">
            {title}
          </Typography>
          <View style={styles.price}>
            <PricingSummaryV2 {...pricing} discountText="" config={undefined} pricingVariantConfig={PRICE_STYLES} />
          </View>
        </View>
      </CustomPressable>
      {isPlusIcon ? (
        // It lies on the picture, so it takes the press also while it does nothing with it.
        <CustomPressable
          accessibilityLabel={`${ctaButtonText}: ${title}`}
          aria-busy={isUpdating}
          aria-disabled={isCartUpdating}
          hitSlop={7}
          style={styles.plus}
          onPress={add}
        >
          {isUpdating ? <ActivityIndicator color={NEUTRALS.WHITE} /> : <PlusIcon />}
        </CustomPressable>
      ) : (
        <Button
          isSolidBg={config?.isSolidBg}
          ctaColors={config?.ctaColors}
          label={ctaButtonText}
          isLoading={isUpdating}
          isCartUpdating={isCartUpdating}
          fullWidth
          onClick={add}
        />
      )}
    </View>
  );
});
