import { clamp } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

/** A bar in the colour of its score's band. */
export function HealthCardProgressIndicator({
  progressValue = 0,
  category,
}: {
  progressValue?: number;
  category?: string;
}) {
  const score = clamp(progressValue, 0, 100);
  const styles = useThemedStyleSheet(generateStyles, score);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={category || 'Score'}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={score}
      style={styles.track}
    >
      <View style={styles.fill} testID="healthScoreFill" />
    </View>
  );
}

function bandColor({ ERROR, SUCCESS, WARNING }: ITheme['DLS']['COLOR'], score: number): string {
  if (score <= 20) return ERROR[500];
  return score <= 60 ? WARNING[400] : SUCCESS[500];
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, score: number) =>
  StyleSheet.create({
    track: {
      width: '75%',
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1),
    },
    fill: {
      width: `${score}%`,
      height: SIZE[0.75],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: bandColor(COLOR, score),
    },
  });
