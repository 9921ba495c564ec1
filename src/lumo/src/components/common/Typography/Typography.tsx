import { StyleSheet, Text, type TextProps } from 'react-native';

import { textVariant, type TypographyVariant, useTheme } from '../../../theme';
import { FaceContext, useFaceStyle } from './face';

export interface ITypographyProps extends TextProps {
  /** A name that came with server data and isn't a variant is drawn as "x-small". */
  variant?: TypographyVariant | (string & {});
  color?: string;
}

export function Typography({ variant, color, style, testID, children, ...rest }: ITypographyProps) {
  const theme = useTheme();
  const { fontFamily, fontSize, lineHeight } = textVariant(theme, variant);
  const { fontStyle, fontWeight } = StyleSheet.flatten(style) ?? {};
  const face = { fontFamily, isItalic: fontStyle === 'italic' };
  // Android would draw a weight that the face's file lacks in the system's own font.
  const faceStyle = { ...useFaceStyle(face), ...(fontWeight && { fontWeight: 'normal' as const }) };
  return (
    <FaceContext value={face}>
      <Text
        allowFontScaling={false}
        // Android makes no announcement of the role alone.
        accessibilityLiveRegion={rest.role === 'alert' ? 'polite' : undefined}
        testID={testID || 'Typography'}
        {...rest}
        style={[{ color: color || theme.DLS.COLOR.TEXT.PRIMARY_TEXT }, style, { ...faceStyle, fontSize, lineHeight }]}
      >
        {children}
      </Text>
    </FaceContext>
  );
}
