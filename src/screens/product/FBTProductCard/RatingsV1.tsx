import { StyleSheet, View } from 'react-native';

import StarRatings from '@/lumo/src/components/common/StarRatings';
import Typography from '@/lumo/src/components/common/Typography';
import { Verified } from '@/lumo/src/components/common/Verified';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface IRatingsV1Props {
  rating?: number;
  count?: number | string;
  starSize?: number;
}

/** Stars, rating and number of reviews in one line. */
export function RatingsV1({ rating, count, starSize = 16 }: IRatingsV1Props) {
  const styles = useThemedStyleSheet(getRatingsStyles);
  if (!rating) return null;
  return (
    <View style={styles.row}>
      <StarRatings ratings={rating} starSize={starSize} />
      <Typography variant="x-small">{rating}</Typography>
      <Typography variant="x-small">|</Typography>
      <Typography variant="x-small" numberOfLines={1} style={styles.count}>
        {count}
      </Typography>
      <Verified width={9} height={9} />
    </View>
  );
}

const getRatingsStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.25] },
    count: { flexShrink: 1 },
  });
