/*
 * Draws the line as the top border of an empty view, with the theme's spacing above and below.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../../theme';

export interface IDividerSectionProps {
  showDivider?: boolean | null;
  /**
   * `divider` is applied last and can override the line's own style.
   */
  config?: { divider?: StyleProp<ViewStyle> };
}

/** A thin line between two blocks. */
export function DividerSection({ showDivider = true, config }: IDividerSectionProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  // Null hides the line, while leaving the prop out shows it.
  if (!showDivider) return null;
  const line = { borderTopWidth: SIZE[0.12], borderTopColor: COLOR.DIVIDERS.LIGHT, marginVertical: SIZE[2] };
  return <View style={[line, config?.divider]} />;
}
