import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, useTheme } from '../../../theme';
import CircularProgressBar from '../CircularProgressBar';
import Typography from '../Typography';

export interface IHealthCategoryProps {
  /** From 0 to 100. */
  healthScoreValue?: number;
  title?: string;
  subTitle?: string;
}

/** The legend of one band of scores. */
export function HealthScoreCardRange({ range, congig }: { range: string; congig: { backgroundColor: string } }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.range}>
      <View style={[styles.swatch, { backgroundColor: congig.backgroundColor }]} />
      <Typography variant="tag-regular" style={styles.secondary}>
        {range}
      </Typography>
    </View>
  );
}

/** The overall score. */
export function HealthScoreCard({ healthScoreValue, title, subTitle }: IHealthCategoryProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { CATEGORY, ERROR, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      <CircularProgressBar measures={title} value={healthScoreValue} duration={500} />
      <View style={styles.texts}>
        <Typography variant="body-base-bold">{title}</Typography>
        <Typography variant="tag-regular" style={styles.secondary}>
          {subTitle}
        </Typography>
        <View style={styles.ranges}>
          <HealthScoreCardRange range="0 - 20" congig={{ backgroundColor: ERROR[500] }} />
          <HealthScoreCardRange range="20 - 60" congig={{ backgroundColor: CATEGORY('skin')[400] }} />
          <HealthScoreCardRange range="60 - 100" congig={{ backgroundColor: SUCCESS[500] }} />
        </View>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    texts: { flex: 1, gap: SIZE[0.5] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    ranges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZE[1] },
    range: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    swatch: { width: SIZE[1], height: SIZE[1], borderRadius: BORDER_RADIUS[0.5] },
  });
