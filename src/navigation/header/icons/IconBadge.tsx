import { StyleSheet, View, type ViewStyle } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface IIconBadgeProps {
  text: string;
  /** From the icon's top right corner; a longer text grows to the left. */
  place: Pick<ViewStyle, 'top' | 'right' | 'minWidth' | 'minHeight'>;
  color?: string;
  textColor?: string;
  testID?: string;
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, STATIC_SIZE } }: ITheme) =>
  StyleSheet.create({
    badge: {
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: STATIC_SIZE[0.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.ERROR[500],
    },
    text: { color: COLOR.NEUTRALS.WHITE },
  });

export function IconBadge({ text, place, color, textColor, testID }: IIconBadgeProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.badge, place, !!color && { backgroundColor: color }]}>
      <Typography variant="x-small" testID={testID} style={[styles.text, !!textColor && { color: textColor }]}>
        {text}
      </Typography>
    </View>
  );
}
