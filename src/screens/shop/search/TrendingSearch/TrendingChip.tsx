/*
 * Draws one term as a bordered chip and, when pressed, hands its label and index to the caller. It
 * keeps no state of its own: whether it looks selected depends on the colours passed in `config`.
 */
import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ITrendingChipProps {
  label: string;
  index: number;
  nativeID?: string;
  /** Without it the chip looks unselected. */
  config?: { backgroundColor?: string; borderColor?: string; labelColor?: string };
  /**
   * Gets the label and the index back, so one handler can serve a whole row of chips.
   */
  onItemSelected: (label: string, index: number) => void;
}

export function TrendingChip({ label, index, nativeID, config, onItemSelected }: ITrendingChipProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  // Each colour falls back by itself, so a `config` with just a background keeps the usual border
  // and label colours.
  const {
    backgroundColor = 'transparent',
    borderColor = COLOR.ERROR[100],
    labelColor = COLOR.ERROR[500],
  } = config ?? {};
  // `hitSlop` lets presses slightly outside the small chip count as well.
  return (
    <CustomPressable
      accessible
      nativeID={nativeID}
      testID="trendingOptions"
      hitSlop={SIZE[0.5]}
      style={[styles.chip, { backgroundColor, borderColor }]}
      onPress={() => onItemSelected(label, index)}
    >
      <Typography variant="cta-label-sm" color={labelColor}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

/**
 * A minimum height and not a fixed one, so the chip can grow with a larger system font.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    chip: {
      minHeight: SIZE[4.5],
      justifyContent: 'center',
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[3],
    },
  });
