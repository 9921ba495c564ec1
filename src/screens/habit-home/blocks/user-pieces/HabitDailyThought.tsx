/*
 * Shows a centred title and description, either of which may be missing. The shape types the
 * props, and the view draws one line for each text that isn't empty.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { dailyThought } from './shapes';

export type IHabitDailyThoughtProps = WidgetProps<typeof dailyThought>;

/**
 * The view may stand below this call because function declarations are hoisted. As a `const` arrow
 * function it would throw when the module loads. `generateStyles` can be a `const` further down,
 * since it is read only on render.
 */
export const HabitDailyThought = behindShape(dailyThought, HabitDailyThoughtView);

function HabitDailyThoughtView({ title, description }: IHabitDailyThoughtProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.block}>
      {!!title && (
        <Typography variant="body-base-bold" style={styles.line}>
          {title}
        </Typography>
      )}
      {!!description && (
        <Typography variant="body-base-regular" style={styles.line}>
          {description}
        </Typography>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: SIZE[1], paddingHorizontal: SIZE[3], paddingVertical: SIZE[2] },
    line: { textAlign: 'center' },
  });
