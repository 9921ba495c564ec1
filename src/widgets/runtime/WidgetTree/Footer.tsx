import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

/** Room below a page, for what may lie over its end. */
export type BottomMarginSize = 'none' | 'small' | 'large';

export function Footer({ size = 'none' }: { size?: BottomMarginSize }) {
  const { SIZE } = useTheme().DLS;
  const heights = { none: SIZE[0], small: SIZE[5], large: SIZE[12.5] };
  return <View style={{ width: '100%', height: heights[size] ?? SIZE[0] }} />;
}
