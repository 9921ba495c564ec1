import { View } from 'react-native';

import RightChevron from '@/lumo/src/components/base/RightChevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Ratings from '@/lumo/src/components/common/Ratings';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { useOutOfStockTexts } from '@/widgets/common/OutOfStock';
import { useProductButton } from '@/widgets/common/ProductCard';

import { Button } from './Button';
import { ProductImage } from './ProductImage';
import { generateStyles } from './SearchProductCard.styles';
import type { IBaseProductExt, IFoundProduct, ISearchCardList } from './types';

interface ISearchProductCardProps extends IBaseProductExt, ISearchCardList {
  /** The card's place in its list. */
  index?: number;
}

function productOf({ image, title, rating, tag, pricing, concerns, urlKey, ...card }: IBaseProductExt): IFoundProduct {
  const { sku = '', category = 'hair', position = 0, queryId = '', source = 'Search' } = card;
  return {
    image,
    title,
    rating,
    tag,
    pricing,
    concerns,
    sku,
    category,
    urlKey,
    position,
    queryId,
    source,
    name: title,
  };
}

/** A product as a row of the search. */
export function SearchProductCard(props: ISearchProductCardProps) {
  const { image, title, rating, tag, reviews, pricing, outOfStock = false, index = 0, actions } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const texts = useOutOfStockTexts(props.outOfStockProduct);
  const product = productOf(props);
  const button = useProductButton({
    product,
    outOfStock,
    texts,
    label: props.ctaButtonText ?? '',
    isCartUpdating: props.isCartUpdating,
    updatingItemId: props.updatingItemId,
    onAdd: () => actions?.onAddToCart?.(product, index),
  });
  const openProduct = () => actions?.onProductCardClick?.(product, index);

  return (
    <CustomPressable
      // Screen readers reach the button by itself, and open the product by its title.
      accessible={false}
      activeOpacity={0.9}
      style={styles.card}
      onPress={openProduct}
    >
      <View>
        <ProductImage image={image} outOfStock={outOfStock} />
        {outOfStock && (
          <View style={styles.soldOutBand}>
            <Typography variant="tag-bold">{texts.outOfStockLabel}</Typography>
          </View>
        )}
      </View>
      <View style={styles.content}>
        <View style={styles.topLine}>
          <Ratings {...rating} />
          {!reviews && <Tag {...tag} />}
          {!!reviews && !tag && (
            <Typography variant="tag-regular" numberOfLines={1} style={styles.reviews}>
              {`Based on ${reviews} reviews`}
            </Typography>
          )}
        </View>
        <CustomPressable activeOpacity={0.9} onPress={openProduct}>
          <Typography variant="subheading-regular" numberOfLines={1} ellipsizeMode="tail">
            {title}
          </Typography>
        </CustomPressable>
        {pricing && <PricingSummary {...pricing} />}
        {!!button.label && <Button {...button} />}
      </View>
      <View style={styles.chevron}>
        <RightChevron size={SIZE[2]} color={COLOR.TEXT.DISABLED_TEXT} />
      </View>
    </CustomPressable>
  );
}

SearchProductCard.actions = ['onAddToCart', 'onProductCardClick'];
