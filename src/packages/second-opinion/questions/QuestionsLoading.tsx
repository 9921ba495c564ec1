/*
 * Stands in for a list of questions while it loads, in the feed as well as in an expert's answers.
 * Six card-sized blocks are drawn whatever the height of the screen: the container may shrink, and
 * what doesn't fit is cut off.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';

import Shimmer from '@/lumo/src/components/core/Shimmer';
import { useTheme } from '@/lumo/src/theme';

export function QuestionsLoading() {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Loading questions"
      style={{ flexShrink: 1, overflow: 'hidden', gap: SIZE[1.25], padding: SIZE[1.25] }}
    >
      {range(6).map((block) => (
        <Shimmer key={block} height={SIZE[23.75]} style={{ borderRadius: BORDER_RADIUS[1] }} />
      ))}
    </View>
  );
}
