import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import { generateStyles } from './CircularProgressBar.styles';
import { filledShare } from './filledShare';
import { type IRingLook, Ring } from './Ring';

export interface ICircularProgressBar extends IRingLook {
  value?: number;
  maxValue?: number;
  /** What it tells of, for screen readers. */
  measures?: string;
  /** Where the arc starts from when the ring first shows. */
  initialValue?: number;
  /** From the centre to the outer edge. */
  radius?: number;
  /** Off, the title takes the value's place in the centre. */
  showProgressValue?: boolean;
  progressValueColor?: string;
  progressValueStyle?: StyleProp<TextStyle>;
  /** Stands right after the value. */
  valueSuffix?: string;
  title?: string;
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Takes the place of the text in the centre. */
  children?: ReactNode;
}

/** A ring filled to `value` of `maxValue`, with the value or something else in its centre. */
export function CircularProgressBar({
  value = 0,
  maxValue = 100,
  measures,
  initialValue = 0,
  radius = 32,
  showProgressValue = true,
  progressValueColor,
  progressValueStyle,
  valueSuffix,
  title,
  titleColor,
  titleStyle,
  children,
  ...look
}: ICircularProgressBar) {
  const styles = useThemedStyleSheet(generateStyles);
  const share = filledShare(value, maxValue);
  const [text, color, textStyle] = showProgressValue
    ? [textOf(value) + textOf(valueSuffix), progressValueColor, progressValueStyle]
    : [textOf(title), titleColor, titleStyle];
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={textOf(measures) || 'Progress'}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
      style={{ width: radius * 2, height: radius * 2 }}
    >
      <Ring radius={radius} share={share} initialShare={filledShare(initialValue, maxValue)} {...look} />
      <View style={styles.centre}>
        {children ?? (
          // Typography would set a size of its own over the caller's.
          <Text allowFontScaling={false} style={[styles.text, color ? { color } : undefined, textStyle]}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}
