import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

interface ICancelButtonProps {
  label?: string;
  /** "secondary" is light, any other is filled. */
  buttonType?: string;
  labelColor?: string;
  disabled?: boolean;
  testID?: string;
  onClick?: () => void;
}

export function CancelButton({
  label = 'Confirm',
  buttonType,
  labelColor,
  disabled,
  testID,
  onClick,
}: ICancelButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const isLight = buttonType === 'secondary';
  return (
    <CustomPressable
      testID={testID}
      disabled={disabled}
      style={[styles.button, isLight && styles.light, disabled && styles.disabled]}
      onPress={() => onClick?.()}
    >
      <Typography
        variant="cta-label-lg"
        color={labelColor ?? (isLight ? TEXT.BRAND_TEXT : NEUTRALS.WHITE)}
        style={styles.label}
      >
        {label}
      </Typography>
    </CustomPressable>
  );
}

/** At most two buttons stand side by side. */
export function ButtonRow({ fillsFromRight = false, children }: { fillsFromRight?: boolean; children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return <View style={[styles.row, { flexDirection: fillsFromRight ? 'row-reverse' : 'row' }]}>{children}</View>;
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexWrap: 'wrap', gap: SIZE[1], marginTop: 'auto', paddingTop: SIZE[1] },
    button: {
      flexGrow: 1,
      flexBasis: '40%',
      justifyContent: 'center',
      minHeight: SIZE[6],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    light: { backgroundColor: convertHexToRGBA(COLOR.PRIMARY[500], 0.1) },
    disabled: { opacity: 0.5 },
    label: { textAlign: 'center' },
  });
