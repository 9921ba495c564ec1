import { useNavigation } from '@react-navigation/native';

import { goBack } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';

/** The back button of a screen. It takes the screen's route name. */
export function useGoBack(): (screenName?: string) => void {
  const navigation = useNavigation();
  return (screenName) => {
    handleFeedback({ type: FEEDBACK_STYLES.TAP });
    // A video takes along the screen that it was opened from.
    goBack(navigation, screenName === SCREENS.FULLSCREEN_VIDEO ? 2 : 1);
  };
}
