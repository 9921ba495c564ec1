import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface ITagColors {
  backgroundColor?: string;
  textColor?: string;
}

export function TagV1({ label, ...colors }: ITagColors & { label?: string }) {
  const styles = useThemedStyleSheet(getTagStyles, colors);
  if (!label) return null;
  return (
    <View style={styles.tag}>
      <Typography variant="tag-bold" style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

const getTagStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { backgroundColor, textColor }: ITagColors) =>
  StyleSheet.create({
    tag: {
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: backgroundColor ?? COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    label: { textAlign: 'center', color: textColor ?? COLOR.TEXT.PRIMARY_TEXT },
  });
