/*
 * Draws a product's picture at a fixed height with its tag laid over the top left corner, in
 * styles shared with the card. When the product is sold out the picture fades, but the tag keeps
 * its full strength.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Tag from '@/lumo/src/components/common/Tag';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { textOf } from '@/lumo/src/utils/serverData';

import type { IProductTag } from './product';
import { generateStyles } from './ProductCard.styles';

export interface ITaggedImageProps {
  image?: string;
  tag?: IProductTag | null;
  outOfStock?: boolean;
}

/** A product's picture with a label in its corner. */
export function TaggedImage({ image, tag, outOfStock = false }: ITaggedImageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const uri = textOf(image);
  // Without a picture the tag is dropped too and no height is kept, so the card's texts move up.
  if (!uri) return null;
  return (
    <View style={styles.pictureArea}>
      <OptimizedImage
        source={{ uri }}
        viewWidth="HALF"
        style={[styles.picture, outOfStock && styles.soldOut]}
        testID="productImage"
        accessibilityLabel="productImage"
      />
      <View style={styles.tag}>
        <Tag label={tag?.label} textColor={textOf(tag?.textColor)} backgroundColor={textOf(tag?.backgroundColor)} />
      </View>
    </View>
  );
}
