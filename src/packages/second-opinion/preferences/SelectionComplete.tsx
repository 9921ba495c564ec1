/*
 * Shows the closing message of the selection sheet, either the confirmation or the notice that no
 * language was found, and moves on by itself after a delay. The props carry both the texts to draw
 * and the action to run, so the view hands them whole to the hook that waits.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AnimationPlayer } from '@/platform/animation';

import { useAfterDelay } from '../consultation/useAfterDelay';
import type { ICompletion } from '../shell/data/categoryLanguage';
import { useActionsWhileFocused } from '../shell/useActions';
import { generateStyles } from './CategoryAndLanguageSelection.styles';

type ISelectionCompleteProps = ICompletion & { resetStates: () => void };

/**
 * The default of 4000 ms applies when actionTimer is undefined; a configured 0 would be kept as 0.
 */
function useCategorySelection({ resetStates, actionData, actionTimer = 4000 }: ISelectionCompleteProps): void {
  const { genericActionHandler } = useActionsWhileFocused();
  useAfterDelay(actionTimer, () => {
    // The reset comes first and does not depend on an action. With no actionData it is the whole
    // effect: the sheet starts again instead of leading elsewhere.
    resetStates();
    if (actionData) genericActionHandler(actionData);
  });
}

export function SelectionComplete(props: ISelectionCompleteProps) {
  const { heading, subHeading, animationUrl, imageUrl } = props;
  const styles = useThemedStyleSheet(generateStyles);
  useCategorySelection(props);
  return (
    <View aria-live="polite" style={styles.completion}>
      {!!animationUrl && <AnimationPlayer autoPlay loop source={{ uri: animationUrl }} style={styles.picture} />}
      {!animationUrl && !!imageUrl && (
        <OptimizedImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      )}
      <Typography role="heading" variant="heading-md-bold" style={styles.centred}>
        {heading}
      </Typography>
      <Typography variant="heading-sm-regular" style={[styles.centred, styles.secondary]}>
        {subHeading}
      </Typography>
    </View>
  );
}
