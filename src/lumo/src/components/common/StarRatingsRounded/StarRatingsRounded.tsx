/*
 * Turns a rating into a row of stars: `starsOf` gives a fraction for each star to draw, and each
 * fraction becomes one `StarV3`. Screen readers meet the row as a single image.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { starsOf } from '../StarRatings/starsOf';
import { StarV3 } from './StarV3';

export interface IStarRatingsRoundedProps {
  /** Out of 5. */
  ratings: number | string | undefined;
  starSize?: number;
  fill?: string;
}

/** A rating as five outlined stars. */
export function StarRatingsRounded({ ratings, starSize = 16, fill }: IStarRatingsRoundedProps) {
  const stars = starsOf(ratings);
  // What is no rating gives no fractions, and then not even the row's margin is left on the page.
  if (stars.length === 0) return null;
  return (
    <View accessible role="img" accessibilityLabel={`${ratings} of 5 stars`} testID="stars" style={styles.row}>
      {stars.map((fraction, position) => (
        <StarV3 key={position} size={starSize} fraction={fraction} fill={fill} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: Platform.OS === 'ios' ? 3 : 0 },
});
