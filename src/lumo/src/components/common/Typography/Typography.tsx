import { Text, type TextProps } from 'react-native';

import { textVariant, type TypographyVariant, useTheme } from '../../../theme';

export interface ITypographyProps extends TextProps {
  /** A name that came with server data and isn't a variant is drawn as "x-small". */
  variant?: TypographyVariant | (string & {});
  color?: string;
}

export function Typography({ variant, color, style, testID, children, ...rest }: ITypographyProps) {
  const theme = useTheme();
  const { fontFamily, fontSize, lineHeight } = textVariant(theme, variant);
  return (
    <Text
      allowFontScaling={false}
      testID={testID || 'Typography'}
      {...rest}
      style={[{ color: color || theme.DLS.COLOR.TEXT.PRIMARY_TEXT }, style, { fontFamily, fontSize, lineHeight }]}
    >
      {children}
    </Text>
  );
}
