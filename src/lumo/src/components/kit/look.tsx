import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Text, type TextProps } from 'react-native';

import { textVariant, useTheme } from '../../theme';

/** The kit looks the same in every brand, but for the typeface. */
export const INK = '#444';
export const PAPER = '#fff';
export const LINE = '#eee';

export type IconName = ComponentProps<typeof MaterialIcons>['name'];

/** Text in the brand's typeface that a caller may style freely. */
export function KitText({ style, ...rest }: TextProps) {
  const { fontFamily, fontSize } = textVariant(useTheme(), 'body-base-regular');
  return <Text allowFontScaling={false} {...rest} style={[{ fontFamily, fontSize, color: INK }, style]} />;
}
