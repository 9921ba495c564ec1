import { sumBy } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { ratingCount } from './shape';

export function RatingBars({ ratings }: { ratings: readonly Shaped<typeof ratingCount>[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  const total = sumBy(ratings, ({ count }) => count) || 1;
  return (
    <View style={styles.bars}>
      {ratings.map(({ rating, count }, index) => (
        <View key={index} accessible role="img" accessibilityLabel={`${rating} stars: ${count}`} style={styles.row}>
          <Typography variant="tag-regular" style={styles.rating}>
            {rating}
          </Typography>
          <Star width={12} height={12} />
          <View style={styles.track}>
            <View testID="ratingBar" style={[styles.share, { width: `${(100 * count) / total}%` }]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bars: { width: '58%', justifyContent: 'center', gap: SIZE[0.25] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    rating: { minWidth: SIZE[1], textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    track: {
      flex: 1,
      height: SIZE[0.75],
      borderRadius: BORDER_RADIUS[0.5],
      overflow: 'hidden',
      backgroundColor: COLOR.DIVIDERS.LIGHT,
    },
    share: { height: '100%', borderRadius: BORDER_RADIUS[0.5], backgroundColor: COLOR.RATING_STAR.LIGHT },
  });
