/*
 * Draws a square button with an arrow as vector paths inside a pressable. The disabled state goes
 * two ways: it stops the presses, and it fades the container through the styles.
 */
import { noop } from 'es-toolkit';
import type { GestureResponderEvent } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import CustomPressable from '../../common/CustomPressable';
import { generateStyles } from './IANext.styles';

/**
 * Both objects are required, though either may be empty: the button is then enabled and a press
 * does nothing. The handler receives the press event.
 */
export interface IANextProps {
  state: { isDisabled?: boolean };
  actions: { onButtonPress?: (event: GestureResponderEvent) => void };
}

/** The same in all brands. */
const BACKGROUND = '#254078';
/**
 * Fills the 40 by 40 view box from edge to edge, with curves for corners.
 */
const SQUARE =
  'M11.82 0H28.16C34.7 0 40 5.08 40 11.34V28.68C40 34.93 34.7 40 28.16 40H11.82C5.29 40 0 34.93 0 28.68V11.34C0 5.08 5.29 0 11.82 0Z';

/** The arrow that leads to the next question. */
export function IANext({ state: { isDisabled = false }, actions: { onButtonPress = noop } }: IANextProps) {
  const styles = useThemedStyleSheet(generateStyles, { disabled: isDisabled });
  // Only the arrow takes its colour from the theme; the square behind it is fixed.
  const { NEUTRALS } = useTheme().DLS.COLOR;
  return (
    <CustomPressable
      accessibilityLabel="Next"
      disabled={isDisabled}
      hitSlop={2}
      style={styles.container}
      onPress={onButtonPress}
    >
      <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
        <Path d={SQUARE} fill={BACKGROUND} />
        <Path
          d="M16 28L24 20L16 12"
          stroke={NEUTRALS.WHITE}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </CustomPressable>
  );
}
