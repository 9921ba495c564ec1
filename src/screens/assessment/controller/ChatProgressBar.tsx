/*
 * Draws a bar filled to the given percentage in the category's shades and gives screen readers the
 * rounded value. The scale is 0 to 100: 33.4 fills 33.4% of the width and is announced as 33.
 */
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

export function ChatProgressBar({
  state: { progress = 0, category },
}: {
  state: { progress?: number; category?: string };
}) {
  const { COLOR, SIZE } = useTheme().DLS;
  const shades = COLOR.CATEGORY(category);
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      style={{ height: SIZE[1], overflow: 'hidden', backgroundColor: shades[100] }}
    >
      <View style={{ flex: 1, width: `${progress}%`, backgroundColor: shades[500] }} />
    </View>
  );
}
