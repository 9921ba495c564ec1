/*
 * Draws a product's picture with its rating laid over one corner. Without an image address nothing
 * is drawn, so the tag goes with the picture. The rating arrives as finished text and is shown as
 * it stands beside a small star; an empty one leaves the picture bare.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { RatingStar } from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './ProductCard.styles';

interface ITaggedImageProps {
  image?: string;
  /** The product's rating, in the picture's corner. */
  ratingTag?: string;
  /** Names the tag for automation. */
  discountText?: string;
}

export function TaggedImage({ image, ratingTag, discountText = '' }: ITaggedImageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  // Both hooks stand above this return, so React meets them in the same order when a product gains
  // or loses its picture.
  if (!image) return null;
  return (
    <View style={styles.pictureBox}>
      <OptimizedImage
        source={{ uri: image }}
        viewWidth="HALF"
        style={styles.picture}
        testID="productImage"
        accessibilityLabel="productImage"
      />
      {!!ratingTag && (
        <View style={styles.ratingTag} testID={`${discountText}Tag`}>
          <RatingStar size={12} />
          <Typography variant="x-small" color={NEUTRALS.WHITE} numberOfLines={1}>
            {ratingTag}
          </Typography>
        </View>
      )}
    </View>
  );
}
