import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { Badge } from './Badge';
import type { diagnosisCard } from './shapes';

/** One finding of a report. */
export function DiagnosisCard({ image, title, badge, body }: Shaped<typeof diagnosisCard>) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Typography variant="body-base-bold" numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
          <Badge badge={badge} />
        </View>
        <Typography variant="tag-regular" numberOfLines={4} style={styles.body}>
          {body}
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DIMENSION, DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      width: DIMENSION.window.width - SIZE[4],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
    },
    picture: { width: SIZE[16], height: SIZE[16] },
    texts: { flex: 1, gap: SIZE[0.5], paddingHorizontal: SIZE[1.5], paddingVertical: SIZE[1] },
    heading: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZE[0.5] },
    title: { flex: 1 },
    body: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
