import { View } from 'react-native';

import { color } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary, { type IPricingSummaryProps } from '@/lumo/src/components/common/PricingSummary';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { numberOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';

import type { IProduct } from '../ProductCard';
import { generateProductCardStyles } from './RecommendedProductCard.styles';

export interface IRecommendedProduct extends Omit<IProduct, 'pricing'> {
  pricing?: Pick<
    IPricingSummaryProps,
    'actualPrice' | 'discountedPrice' | 'displayDiscountedPrice' | 'discountText'
  > | null;
  discountTextBgColor?: string;
  discountTextColor?: string;
}

export interface IRecommendedProductCardProps extends IRecommendedProduct {
  onCtaPress?: () => void;
  onProductClick?: () => void;
}

const BUTTON_HIT_SLOP = { top: 8, bottom: 8 };

/** A wide card: the picture, and beside it what the product helps with, its price and a button. */
export function RecommendedProductCard({
  onCtaPress,
  onProductClick,
  pricing,
  ...product
}: IRecommendedProductCardProps) {
  const styles = useThemedStyleSheet(generateProductCardStyles);
  const image = textOf(product.image);
  const title = textOf(product.title);
  const buttonLabel = textOf(product.ctaButtonText);
  return (
    // Screen readers reach the button by itself, and open the product by its title.
    <CustomPressable accessible={false} style={styles.card} onPress={onProductClick}>
      <View style={styles.pictureArea}>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.picture} />
        <View style={styles.tag}>
          <Tag label={product.tag?.label} />
        </View>
      </View>
      <View style={styles.texts}>
        {!!title && (
          <View style={styles.title}>
            <CustomPressable activeOpacity={0.9} onPress={onProductClick}>
              <Typography variant="body-base-bold" numberOfLines={2} ellipsizeMode="tail">
                {title}
              </Typography>
            </CustomPressable>
          </View>
        )}
        {recordsOf(product.concerns).map(({ label, text }, index) => (
          <Typography
            key={label ?? index}
            variant="tag-regular"
            numberOfLines={1}
            ellipsizeMode="tail"
            style={styles.concern}
          >
            <Typography variant="tag-regular" style={styles.concernLabel}>
              {textOf(label)}
            </Typography>{' '}
            {textOf(text)}
          </Typography>
        ))}
        {numberOf(pricing?.actualPrice) !== undefined && (
          <PricingSummary
            {...pricing}
            config={{
              discountTextBgColor: color(product.discountTextBgColor),
              discountTextColor: color(product.discountTextColor),
            }}
          />
        )}
        {!!buttonLabel && (
          <CustomPressable hitSlop={BUTTON_HIT_SLOP} style={styles.button} onPress={onCtaPress}>
            <Typography variant="cta-label-sm" numberOfLines={1} style={styles.buttonLabel}>
              {buttonLabel}
            </Typography>
          </CustomPressable>
        )}
      </View>
    </CustomPressable>
  );
}
