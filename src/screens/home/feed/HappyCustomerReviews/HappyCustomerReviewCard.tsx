import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { Verified } from '@/lumo/src/components/common/Verified';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

export interface IReview {
  treatmentText?: string;
  customerName?: string;
  reviewsHeading?: string;
  review?: string;
}

/** What a customer says of a treatment. */
export function HappyCustomerReviewCard({ state }: { state: IReview }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const treatment = textOf(state.treatmentText);
  return (
    <View style={styles.card}>
      {!!treatment && (
        <View style={styles.tag}>
          <Typography variant="x-small" color={TEXT.BRAND_TEXT}>
            {treatment}
          </Typography>
        </View>
      )}
      <View style={styles.reviewer}>
        <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
          {textOf(state.customerName)}
        </Typography>
        <Verified />
      </View>
      <Typography variant="body-base-bold" color={TEXT.BRAND_TEXT}>
        {textOf(state.reviewsHeading)}
      </Typography>
      <Typography variant="body-base-regular" color={NEUTRALS.BLACK}>
        {textOf(state.review)}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      width: SIZE[34],
      gap: SIZE[1],
      marginRight: SIZE[1],
      padding: SIZE[2],
      borderWidth: STROKE[3],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[100],
    },
    reviewer: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
  });
