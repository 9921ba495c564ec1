/*
 * Renders a centred, rounded button with a label and an optional chevron. The caller supplies the
 * background colour, while size and spacing come from the theme.
 */
import { StyleSheet } from 'react-native';

import RightChevron from '@/lumo/src/components/base/RightChevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IButtonProps {
  backgroundColor: string;
  textColor?: string;
  chevronColor?: string;
  label?: string;
  showChevron?: boolean;
  onClick: () => void;
}

export function Button({
  backgroundColor,
  textColor,
  chevronColor,
  label = 'View all questions',
  showChevron = false,
  onClick,
}: IButtonProps) {
  // Gives the label its colour when the caller sets none; the chevron's colour is passed on as it
  // is, without this fallback.
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(generateStyles);
  // The wrapper calls onClick without the press event, so handlers get no unexpected argument.
  return (
    <CustomPressable style={[styles.button, { backgroundColor }]} onPress={() => onClick()}>
      <Typography variant="cta-label-sm" color={textColor ?? BACKGROUND[200]}>
        {label}
      </Typography>
      {showChevron && <RightChevron size={18} color={chevronColor} />}
    </CustomPressable>
  );
}

/**
 * The height is a minimum, so a label that wraps can make the button taller.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: {
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      minHeight: SIZE[5.5],
      paddingHorizontal: SIZE[4],
      borderRadius: BORDER_RADIUS[1],
    },
  });
