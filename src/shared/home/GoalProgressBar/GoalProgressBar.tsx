/*
 * Draws one line with a title, a bar and the percentage as text. It holds no state: the caller
 * works out the percentage, and this code only limits it for the bar and picks fallbacks for the
 * unit and the accessible name.
 */
import { clamp } from 'es-toolkit';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { textOf } from '@/lumo/src/utils/serverData';

import { generateStyles } from './GoalProgressBar.styles';

export interface IGoalProgress {
  completePercentage: number;
  title?: string;
  /** Stands right after the number; "%" when it is missing. */
  unit?: string;
  progressBarConfig?: { completeColor?: string; incompleteColor?: string } | null;
}

export function GoalProgressBar({ state }: { state: IGoalProgress }) {
  const { completePercentage, title, unit = '%', progressBarConfig } = state;
  // Only the bar and aria-valuenow use the limited number; the label keeps the given one. So 130.5
  // fills the bar to 100% and still reads "130.5%".
  const filled = clamp(completePercentage, 0, 100);
  const styles = useThemedStyleSheet(generateStyles, {
    completeColor: textOf(progressBarConfig?.completeColor),
    incompleteColor: textOf(progressBarConfig?.incompleteColor),
  });
  // At 0 the filled part is left out together with its dot, so that only the empty track remains.
  return (
    <View style={styles.row}>
      <Typography variant="body-base-bold" style={styles.title}>
        {textOf(title)}
      </Typography>
      <View
        testID="goalPorgressBar"
        accessible
        role="progressbar"
        aria-label={textOf(title) || 'Progress'}
        aria-valuenow={filled}
        style={styles.track}
      >
        {filled > 0 && (
          <View style={[styles.complete, { width: `${filled}%` }]}>
            <View style={styles.dot} />
          </View>
        )}
      </View>
      <Typography variant="tag-regular" testID="goalPorgressPercentage">
        {`${completePercentage}${textOf(unit)}`}
      </Typography>
    </View>
  );
}
