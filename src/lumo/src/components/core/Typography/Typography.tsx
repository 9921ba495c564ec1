/*
 * Adds `customStyle` to the common text; it comes first in the style array, so `style` wins where
 * both set a property.
 */
import CommonTypography, { type ITypographyProps as ICommonTypographyProps } from '../../common/Typography';

export interface ITypographyProps extends ICommonTypographyProps {
  /** Laid under `style`. */
  customStyle?: ICommonTypographyProps['style'];
}

export function Typography({ customStyle, style, ...rest }: ITypographyProps) {
  return <CommonTypography {...rest} style={[customStyle, style]} />;
}
