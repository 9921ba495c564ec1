import { StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { mappedSizesInNumber } from '../../../theme/sizes';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';

export interface IHealthScoreBottomCardProps {
  beforeImage?: string;
  afterImage?: string;
}

/** Two photos that show a treatment's progress. */
export function HealthScoreBottomCard({ beforeImage, afterImage }: IHealthScoreBottomCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <View style={styles.photos}>
        {[beforeImage, afterImage].map((uri, side) => (
          <View key={side} style={styles.photo}>
            <OptimizedImage source={{ uri }} viewWidth="THIRD" style={StyleSheet.absoluteFill} />
          </View>
        ))}
        <OptimizedImage source={{ uri: iconUrl('next') }} viewWidth="HALF" style={styles.badge} />
      </View>
      <View style={styles.labels}>
        <Typography variant="tag-regular" style={styles.label}>
          BEFORE
        </Typography>
        <Typography variant="tag-regular" style={styles.label}>
          AFTER
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.CATEGORY('hair')[300],
    },
    photos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZE[0.5] },
    photo: { width: mappedSizesInNumber(135), aspectRatio: 1, borderRadius: BORDER_RADIUS[1], overflow: 'hidden' },
    badge: { position: 'absolute', width: SIZE[5], height: SIZE[5] },
    labels: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { color: COLOR.NEUTRALS.WHITE },
  });
