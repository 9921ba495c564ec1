/*
 * Builds a product's card from a loosely shaped server record: picture with tag, rating, title,
 * prices, benefit and button. The record is first condensed into a summary, which both actions
 * receive. A press on the card or its title opens the product, while the button's label, busy
 * state and press come from the shared button hook. The card doesn't follow the cart itself: its
 * list passes the progress in, so memoised cards stay still as long as their properties do.
 */
import { memo } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PricingSummaryV2 from '@/lumo/src/components/common/PricingSummaryV2';
import StarRatings from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { numberOf, textOf } from '@/lumo/src/utils/serverData';

import { useOutOfStockTexts } from '../OutOfStock';
import { Button, namesForTesters } from './Button';
import { Concerns } from './Concerns';
import type { ICardLook, IProduct, IProductCardActions, IProductSummary } from './product';
import { generateStyles } from './ProductCard.styles';
import { TaggedImage } from './TaggedImage';
import { useProductButton } from './useProductButton';

export interface IProductCardProps extends IProduct {
  /** The list that shows the card, as the product's page hears of it. */
  from?: string;
  /** The list, as the product's own record tells it. */
  source?: string;
  /**
   * Only affects how the button looks. Whether a press may add is asked of the cart at that
   * moment, so an outdated value here can't start a second change.
   */
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string;
  config?: ICardLook | null;
  /**
   * Compared by identity like the other properties: a list that makes this object anew each time
   * it draws will redraw all its cards.
   */
  actions?: IProductCardActions;
}

/**
 * Leaves out what only concerns the card's display, such as stock and button texts. The defaults
 * replace undefined but not null: a missing category becomes "hair", a null one stays null.
 */
function summaryOf({ source = 'Product Card', ...product }: IProductCardProps): IProductSummary {
  const { image, title, rating, tag, pricing, concerns, types = {}, isRx = false } = product;
  const { urlKey = '', category = 'hair' } = product;
  // A missing SKU becomes an empty string, which the button hook takes as a product that can't be
  // added.
  const sku = textOf(product.sku);
  return { image, title, rating, tag, pricing, concerns, sku, category, urlKey, types, isRx, source, name: title };
}

/**
 * The row is drawn even without a rating, because its fixed height keeps the title level with
 * those of neighbouring cards. A rating of 0 counts as none and hides the number of reviews too;
 * "4.3" with 120 shows stars and "120 Reviews".
 */
function Rating({ rating, reviewText = 'Reviews' }: Pick<IProduct, 'rating' | 'reviewText'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { DIVIDERS, RATING_STAR } = useTheme().DLS.COLOR;
  const count = textOf(rating?.count);
  return (
    <View style={styles.rating}>
      {!!numberOf(rating?.rating) && (
        <>
          <StarRatings ratings={rating?.rating} starSize={12} fill={RATING_STAR.LIGHT} />
          {!!count && (
            <>
              <Typography variant="x-small" color={DIVIDERS.LIGHT}>
                |
              </Typography>
              <Typography variant="x-small" numberOfLines={1} ellipsizeMode="tail" style={styles.reviews}>
                {`${count} ${textOf(reviewText)}`}
              </Typography>
            </>
          )}
        </>
      )}
    </View>
  );
}

/**
 * The title and the button are press areas inside the card's own. The innermost one takes the
 * press, so adding a product doesn't open it as well.
 */
function CatalogueCard(props: IProductCardProps) {
  const { title, image, tag, rating, reviewText, pricing, concerns, outOfStock = false } = props;
  const { isCartUpdating = false, updatingItemId = '', config, actions, from } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS } = useTheme().DLS.COLOR;
  const texts = useOutOfStockTexts(props.outOfStockProduct);
  // An empty text has to become undefined, or the ?? below would keep it and the button would have
  // no label. The button's place then also goes without a test name.
  const ctaButtonText = textOf(props.ctaButtonText) || undefined;
  const product = summaryOf(props);
  // Always includes a busy state, which matters because the button shows its spinner when it is
  // given none.
  const button = useProductButton({
    product,
    outOfStock,
    texts,
    label: ctaButtonText ?? 'Add To Cart',
    isCartUpdating,
    updatingItemId,
    // Runs only for a product in stock that has a SKU, while the cart is at rest; the hook checks
    // this before calling.
    onAdd: () => actions?.onAddToCart?.(product, 'HomePage'),
  });
  // Needs no SKU, unlike adding, so a product that can't be bought can still be opened.
  const openProduct = () => actions?.onProductCardClick?.(product, from);

  return (
    <CustomPressable
      // Screen readers reach the button by itself, and open the product by its title.
      accessible={false}
      activeOpacity={0.9}
      style={styles.card}
      onPress={openProduct}
      testID="productCart"
    >
      {outOfStock && (
        <View style={styles.soldOutBand}>
          <Typography variant="tag-bold">{texts.outOfStockLabel}</Typography>
        </View>
      )}
      <TaggedImage image={image} tag={tag} outOfStock={outOfStock} />
      <View style={[styles.texts, outOfStock && styles.soldOut]}>
        <Rating rating={rating} reviewText={reviewText} />
        <View style={styles.title}>
          <CustomPressable activeOpacity={0.9} onPress={openProduct}>
            <Typography variant="body-base-regular" numberOfLines={2} ellipsizeMode="tail" testID="productName">
              {textOf(title)}
            </Typography>
          </CustomPressable>
        </View>
        <PricingSummaryV2
          {...pricing}
          pricingVariantConfig={{ discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' }}
          config={{ discountTextBgColor: SUCCESS[100], discountTextColor: SUCCESS[500] }}
        />
        <Concerns concerns={concerns} />
      </View>
      <View {...namesForTesters(ctaButtonText)} style={styles.button}>
        <Button {...button} isSolidBg={config?.isSolidBg} ctaColors={config?.ctaColors} />
      </View>
    </CustomPressable>
  );
}

/** The tile that shows a product in grids and carousels. It draws again only when a property of its own changes. */
export const ProductCard = Object.assign(memo(CatalogueCard), { actions: ['onAddToCart', 'onProductCardClick'] });
