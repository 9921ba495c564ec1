/*
 * A themed button with a centred label that reports presses to its caller.
 */
import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * The default label stands in for undefined alone; an empty string is shown as given. The press
 * event isn't passed on to onClick, which may be missing.
 */
export function HTButton({ label = 'Go to Habit Tracker', onClick }: { label?: string; onClick?: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable style={styles.button} onPress={() => onClick?.()}>
      <Typography variant="cta-label-lg" style={styles.label}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: { flexGrow: 1, padding: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.SUCCESS[500] },
    label: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
