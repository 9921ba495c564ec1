import { ActivityIndicator, StyleSheet } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IBoostButtonProps {
  label?: string;
  variant?: string;
  isEnable?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** The button of a boost's task. It keeps its colours while it can't be pressed. */
export function BoostButton({ label, variant, isEnable = true, isLoading = false, onPress }: IBoostButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Button
      size="md"
      textVariant={variant}
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={!isEnable || isLoading}
      style={styles.button}
      onPress={() => onPress()}
    >
      {isLoading ? <ActivityIndicator color={WHITE} /> : label}
    </Button>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: { minWidth: SIZE[12], minHeight: SIZE[5], marginTop: SIZE[1], backgroundColor: COLOR.PRIMARY[500] },
  });
