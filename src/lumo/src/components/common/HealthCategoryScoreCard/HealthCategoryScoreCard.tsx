import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, useTheme } from '../../../theme';
import RightChevron from '../../base/RightChevron';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { HealthCardProgressIndicator } from './HealthCardProgressIndicator';

export interface IHealthCategoryScoreCardProps {
  data: { icon?: string; category?: string; progressValue?: number };
  actions?: { onViewDetailsClicked?: () => void };
}

/** The score of one category. */
export function HealthCategoryScoreCard({
  data: { icon, category = '', progressValue },
  actions,
}: IHealthCategoryScoreCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
      <View style={styles.row}>
        <View style={styles.score}>
          <Typography variant="heading-sm-bold" numberOfLines={1}>
            {category}
          </Typography>
          <HealthCardProgressIndicator category={category} progressValue={progressValue} />
        </View>
        <CustomPressable
          accessibilityLabel={`View details of ${category}`}
          hitSlop={14}
          onPress={() => actions?.onViewDetailsClicked?.()}
        >
          <RightChevron size={SIZE[2]} color={COLOR.PRIMARY[500]} />
        </CustomPressable>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      aspectRatio: 8 / 7,
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    icon: { width: SIZE[5], height: SIZE[5] },
    row: { flexDirection: 'row', alignItems: 'center', marginTop: 'auto' },
    score: { flex: 1, gap: SIZE[0.5] },
  });
