import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { ReportBadge } from './shapes';

export function Badge({ badge }: { badge?: ReportBadge }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, WARNING } = useTheme().DLS.COLOR;
  if (!badge) return null;
  return (
    <View style={[styles.pill, { backgroundColor: badge.backgroundColor ?? WARNING[500] }]}>
      <Typography variant="x-small" color={badge.labelColor ?? NEUTRALS.WHITE}>
        {badge.label}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    pill: { paddingHorizontal: SIZE[1], paddingVertical: SIZE[0.25], borderRadius: BORDER_RADIUS[2] },
  });
