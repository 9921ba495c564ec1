import { View, type ViewProps } from 'react-native';

import { type SizeStep, useTheme } from '../../../theme';

export interface IBoxProps extends ViewProps {
  direction?: 'row' | 'column';
  /** Space around the children and between them, in steps of the theme. */
  padding?: SizeStep;
  gap?: SizeStep;
}

/** Lays out its children in a row or a column. */
export function Box({ direction = 'column', padding = 0, gap = 0, style, ...rest }: IBoxProps) {
  const { SIZE } = useTheme().DLS;
  return <View {...rest} style={[{ flexDirection: direction, padding: SIZE[padding], gap: SIZE[gap] }, style]} />;
}
