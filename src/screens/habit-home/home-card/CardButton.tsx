import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface ICardButtonProps {
  label?: string;
  color: string;
  backgroundColor: string;
  icon?: string;
  isDisabled?: boolean;
  isLoading?: boolean;
  nativeId?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A button in the colours that the back end has chosen for its card. */
export function CardButton({ label, color, backgroundColor, isDisabled, isLoading, ...button }: ICardButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable
      nativeID={button.nativeId}
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={isDisabled}
      style={[styles.button, { backgroundColor }, isDisabled && styles.disabled, button.style]}
      onPress={() => button.onPress()}
    >
      <OptimizedImage source={{ uri: button.icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
      {isLoading ? (
        <ActivityIndicator color={color} />
      ) : (
        <Typography variant="cta-label-sm" color={color} numberOfLines={1} style={styles.label}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      minHeight: SIZE[5],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    disabled: { opacity: 0.5 },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
    label: { flexShrink: 1 },
  });
