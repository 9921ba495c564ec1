import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { WriteAReview } from '@/shared/product/WriteAReview';
import type { ReviewFormValues } from '@/stores/reviews';
import { behindShape } from '@/widgets/runtime';

import { type IRatingCompositionProps, RatingComposition } from './RatingComposition';
import { reviewAggregation } from './shape';

export const ReviewAggregationContainer = behindShape(reviewAggregation, ReviewAggregation);

export interface IReviewAggregationProps extends IRatingCompositionProps {
  text?: string;
  actions?: { onWriteAReview?: (values: ReviewFormValues) => void };
}

/** A product's average rating, and the way to add one's own. */
export function ReviewAggregation({ finalRating = 5, text = '', actions }: IReviewAggregationProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [visible, setVisible] = useState(false);

  function onSubmitReview(values: ReviewFormValues): void {
    actions?.onWriteAReview?.(values);
    setVisible(false);
  }

  return (
    <View style={styles.summary}>
      <RatingComposition finalRating={finalRating} />
      {!!text && (
        <Typography variant="tag-regular" style={styles.text}>
          {text}
        </Typography>
      )}
      <WriteAReview visible={visible} actions={{ onSubmitReview, onCloseBS: () => setVisible(false) }} />
      <CustomPressable style={styles.button} onPress={() => setVisible(true)}>
        <Typography variant="tag-bold" style={styles.label}>
          Write a review
        </Typography>
      </CustomPressable>
    </View>
  );
}

ReviewAggregation.actions = ['onWriteAReview'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    summary: { alignItems: 'center', padding: SIZE[2] },
    text: { color: COLOR.TEXT.DISABLED_TEXT, textAlign: 'center' },
    button: {
      justifyContent: 'center',
      minHeight: SIZE[5],
      marginTop: SIZE[1.5],
      paddingHorizontal: SIZE[3],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    label: { color: COLOR.NEUTRALS.WHITE },
  });
