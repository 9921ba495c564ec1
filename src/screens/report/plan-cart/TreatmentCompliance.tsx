import { StyleSheet, View } from 'react-native';

import CircularProgressBar from '@/lumo/src/components/common/CircularProgressBar';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, textVariant, useTheme } from '@/lumo/src/theme';

import type { IPlanTexts } from './planTexts';

type Props = NonNullable<IPlanTexts['treatmentComplianceData']> & {
  /** In percent. */
  completion: number | string;
};

/** How much of the plan the customer is keeping. */
export function TreatmentCompliance({ completeConfig, inCompleteConfig, completion }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const theme = useTheme();
  const { COLOR, SIZE } = theme.DLS;
  const value = Number(completion);
  const [texts, accent] = value === 100 ? [completeConfig, COLOR.SUCCESS[500]] : [inCompleteConfig, COLOR.ERROR[500]];
  return (
    <View style={styles.card}>
      <CircularProgressBar
        measures={texts?.title}
        value={value}
        initialValue={value}
        valueSuffix="%"
        radius={SIZE[3.5]}
        activeStrokeWidth={SIZE[0.5]}
        activeStrokeColor={accent}
        inActiveStrokeWidth={SIZE[0.5]}
        inActiveStrokeColor={COLOR.DIVIDERS.LIGHT}
        inActiveStrokeOpacity={1}
        circleBackgroundColor={COLOR.NEUTRALS.WHITE}
        progressValueColor={accent}
        progressValueStyle={textVariant(theme, 'subheading-bold')}
      />
      <View style={styles.texts}>
        <Typography variant="body-base-bold" color={COLOR.TEXT.PRIMARY_TEXT}>
          {texts?.title}
        </Typography>
        <Typography variant="tag-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
          {texts?.actionText}
          <Typography variant="tag-bold" color={accent}>
            {texts?.reactionText}
          </Typography>
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    texts: { flex: 1 },
  });
