/*
 * Draws a bordered square with a filled one inside, which holds a picture and any children. It
 * keeps no state and handles no press: `state.isChecked` comes from the host and selects both
 * colours and the picture.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import OptimizedImage from '../OptimizedImage';
import { generateStyles } from './CheckBox.styles';

export interface ICheckBoxProps {
  /**
   * Anything but `true` counts as unchecked, including a value that isn't there yet.
   */
  state: { isChecked?: boolean };
  config?: {
    /** Colours of the border. */
    outerSquareCheckedColor?: string;
    outerSquareUncheckedColor?: string;
    /** Colours of the fill. */
    innerSquareCheckedColor?: string;
    innerSquareUncheckedColor?: string;
    /**
     * Both styles are applied after the computed ones, so a `borderColor` or `backgroundColor` in
     * them wins in either state.
     */
    outerSquareStyle?: StyleProp<ViewStyle>;
    innerSquareStyle?: StyleProp<ViewStyle>;
  };
  /** Address of a picture that is shown while checked. */
  image?: string;
  /** Shown in both states. */
  children?: ReactNode;
  testID?: string;
}

/** The look of a check box. The row around it takes the presses. */
export function CheckBox({ state, config = {}, image, children, testID }: ICheckBoxProps) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const isChecked = state.isChecked === true;
  // Each colour falls back by itself, so a config may name just one. Without any, a checked box
  // has a white fill and a white border at 0.3 opacity; an unchecked one is transparent with a
  // border in the primary colour at 0.3.
  const styles = useThemedStyleSheet(generateStyles, {
    borderColor: isChecked
      ? (config.outerSquareCheckedColor ?? convertHexToRGBA(NEUTRALS.WHITE, 0.3))
      : (config.outerSquareUncheckedColor ?? convertHexToRGBA(PRIMARY[500], 0.3)),
    backgroundColor: isChecked
      ? (config.innerSquareCheckedColor ?? NEUTRALS.WHITE)
      : (config.innerSquareUncheckedColor ?? 'transparent'),
  });
  return (
    <View>
      <View testID={testID} style={[styles.outerSquare, config.outerSquareStyle]}>
        <View style={[styles.innerSquare, config.innerSquareStyle]}>
          <OptimizedImage source={{ uri: isChecked ? image : '' }} viewWidth="SMALL" style={styles.image} />
          {children}
        </View>
      </View>
    </View>
  );
}
