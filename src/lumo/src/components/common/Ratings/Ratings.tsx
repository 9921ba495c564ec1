/*
 * Shows a rating as text beside a star, or nothing where there is no rating to read.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import Star from '../Star';
import Typography from '../Typography';
import { generateStyles } from './Ratings.styles';

export interface IRatingsProps {
  rating?: number | string;
  backgroundColor?: string;
}

/** The badge with an average rating on product and review cards. */
export function Ratings({ rating, backgroundColor }: IRatingsProps) {
  const styles = useThemedStyleSheet(generateStyles, { backgroundColor });
  const { COLOR, SIZE } = useTheme().DLS;
  const text = textOf(rating);
  // A number 0 stops at the first check, whatever its text. The second is for truthy values
  // without a text. The hooks stand above this return because React needs the same ones on each
  // render.
  if (!rating || !text) return null;
  return (
    <View style={styles.badge}>
      <Typography variant="tag-regular" numberOfLines={1} style={styles.rating} testID="productRating">
        {text}
      </Typography>
      <View style={styles.star} testID="productRatingStar">
        <Star width={SIZE[1.5]} height={SIZE[1.5]} color={COLOR.TEXT.YELLOW_TEXT} />
      </View>
    </View>
  );
}
