import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { isRated } from '../../isRated';
import { RatingBars } from './RatingBars';
import { ratingAggregation } from './shape';

export const RatingAggregationContainer = behindShape(
  ratingAggregation,
  (data: WidgetProps<typeof ratingAggregation>) => <RatingsContainer data={data} />,
);

export interface IRatingsContainerProps {
  data: Shaped<typeof ratingAggregation>;
}

function RatingComposition({ finalRating, text }: { finalRating: string; text: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.composition}>
      <View style={styles.average}>
        <Typography variant="heading-lg-bold" style={styles.number}>
          {finalRating}
        </Typography>
        <Star width={52} height={42} />
      </View>
      {!!text && (
        <Typography testID="totalReviewedCount" variant="tag-regular" style={styles.total}>
          {text}
        </Typography>
      )}
    </View>
  );
}

/** A product's average rating, and how the ratings spread. */
export function RatingsContainer({ data: { finalRating, ratings, text } }: IRatingsContainerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!isRated(finalRating)) return null;
  return (
    <View style={styles.block}>
      <RatingComposition finalRating={finalRating} text={text} />
      <RatingBars ratings={ratings} />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '85%',
      marginTop: SIZE[1],
      marginHorizontal: SIZE[4],
    },
    composition: { minWidth: '30%', maxWidth: '42%', justifyContent: 'center' },
    average: { flexDirection: 'row', alignItems: 'center' },
    number: { marginRight: SIZE[0.5], textAlign: 'center' },
    total: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
