/*
 * Draws a product's summary: picture, name and prices, then a row of figures, a concern tag and
 * whatever children the caller adds. Optional parts are left out when their values are missing,
 * and two local helpers give the small texts their common look.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import StarRatings from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { formatPrice } from '@/utils/prices';

import type { IDescriptionProps } from '../Description';
import { generateStyles } from './ProductPreview.styles';

/**
 * Numbers and ready-made strings are both taken, such as 4.5 or "4.5".
 */
type Figure = string | number;

export interface IPreviewedProduct {
  name?: string;
  productImage?: string;
  productFor?: string;
  /**
   * With an actual price of 500 and a discounted one of 400, 400 is the main price and 500 is
   * struck through beside it. Without a discounted price 500 stands alone, and a discounted price
   * of 0 counts as missing.
   */
  pricing?: { actualPrice?: Figure; discountedPrice?: Figure; discountText?: string };
  rating?: { rating?: Figure; count?: Figure };
  unitsSold?: Figure;
  concern?: string;
  /**
   * showAllDetails is left to whoever draws the tabs.
   */
  description?: Omit<IDescriptionProps['state'], 'showAllDetails'>;
}

export function ProductPreview({ product, children }: { product: IPreviewedProduct; children: ReactNode }) {
  // Defaults replace undefined alone: a unitsSold of 0 is kept, and its figure is then hidden.
  const { name, productImage = imageUrl('sample-product'), productFor, unitsSold = '40', concern } = product;
  const { actualPrice = '', discountedPrice, discountText } = product.pricing ?? {};
  // These may be the number 0, so they are turned into booleans before deciding what to draw. A
  // bare 0 in front of && would be rendered itself, and React Native doesn't allow text straight
  // inside a View.
  const { rating, count } = product.rating ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  // Gives a text in the row of figures its centred, secondary look.
  const figure = (text: Figure) => (
    <Typography variant="tag-regular" style={styles.figure}>
      {text}
    </Typography>
  );
  // Shared by the product's audience, the discount and the concern, so the three keep the same
  // brand colour.
  const highlighted = (text: string) => (
    <Typography variant="tag-regular" style={styles.brandText}>
      {text}
    </Typography>
  );
  return (
    <View style={styles.preview}>
      <View style={styles.summary}>
        <OptimizedImage source={{ uri: productImage }} viewWidth="HALF" style={styles.picture} />
        <View style={styles.facts}>
          <Typography variant="subheading-bold" style={styles.name}>
            {name}
          </Typography>
          {!!productFor && (
            <View style={styles.line}>
              <Typography variant="tag-regular">For:</Typography>
              {highlighted(productFor)}
            </View>
          )}
          <View style={styles.line}>
            <Typography variant="subheading-bold" style={styles.brandText}>
              {`₹${formatPrice(discountedPrice || actualPrice)}`}
            </Typography>
            {!!discountedPrice && (
              <Typography variant="subheading-light" style={styles.formerPrice}>
                {formatPrice(actualPrice)}
              </Typography>
            )}
            {!!discountText && <View style={styles.discount}>{highlighted(discountText)}</View>}
          </View>
        </View>
      </View>
      <View style={styles.figures}>
        {!!rating && (
          <>
            <View style={styles.line}>
              {figure(rating)}
              <StarRatings ratings={rating} />
            </View>
            <View style={styles.divider} />
          </>
        )}
        {!!count && (
          <>
            {figure(`${count} Reviews`)}
            <View style={styles.divider} />
          </>
        )}
        {!!unitsSold && figure(`${unitsSold} units sold`)}
      </View>
      {!!concern && <View style={styles.concern}>{highlighted(concern)}</View>}
      {children}
    </View>
  );
}
