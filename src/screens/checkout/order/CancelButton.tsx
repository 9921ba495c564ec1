/*
 * Draws a centred button in the theme's error colours that reports a press to its caller and does
 * nothing else itself.
 */
import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface ICancelButtonProps {
  /**
   * Both levels are optional; without a handler the button still shows, and a press has no effect.
   */
  actions?: { onClick?: () => void };
}

const CANCEL_ORDER = 'Cancel Order';

export function CancelButton({ actions }: ICancelButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable style={styles.button} onPress={() => actions?.onClick?.()}>
      <Typography variant="cta-label-lg" style={styles.label}>
        {CANCEL_ORDER}
      </Typography>
    </CustomPressable>
  );
}

/**
 * May stand below the component, which reads it only when it renders.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: {
      alignSelf: 'center',
      alignItems: 'center',
      width: '92%',
      padding: SIZE[1.75],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.ERROR[100],
    },
    label: { color: COLOR.ERROR[500] },
  });
