/*
 * Shows the button for writing a question or a post, and decides where it leads. A guest gets a
 * full-width button in the normal layout, which leads to the login. A logged-in customer gets one
 * floating over the list, which leads to a post if the permissions allow it and to a question
 * otherwise. Each press is tracked before the navigation starts.
 */
import { View } from 'react-native';

import { useCoreContext } from '@/core/coreContext';
import { SCREENS } from '@/core/navigation/screenNames';
import { showToast } from '@/core/toast';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import { SO_ROUTES } from '../shell/routeNames';
import { usePermissionsStore } from '../shell/stores/usePermissionsStore';
import { useActions } from '../shell/useActions';
import { generateStyles } from './Questions.styles';

function useQuestionsFAB() {
  const { genericActionHandler } = useActions();
  const { trackAskAQuestion, trackNewPost } = useQuestionsAnalytics();
  // Extra parameters are spread beside the path and after it, so one named path would replace the
  // target.
  const open = (path: string, params?: object) =>
    genericActionHandler({ actionName: 'APP_NAV', params: { path, ...params } });
  // Permissions that haven't arrived count as not granted, so the button starts as 'Ask Question'
  // and changes to 'Post' only on an explicit true.
  return {
    showNewPost: usePermissionsStore(({ permissions }) => permissions?.questions?.post === true),
    // The login screen gets the same target for signing up and for logging in, so that either way
    // the guest can go on to ask the question. The toast says why a login appears.
    handleGuestAskAQuestion: (): void => {
      showToast({ type: 'info', text1: 'Please login to ask a question' });
      trackAskAQuestion();
      open(SCREENS.AUTH, {
        signUpNavigationRoute: SO_ROUTES.ASK_A_QUESTION,
        loginNavigationRoute: SO_ROUTES.ASK_A_QUESTION,
        navigationRouteParams: { source: 'AskAQuestionFab' },
      });
    },
    // The kind picks both the event and the screen, so the two can't drift apart.
    handleAskQuestion: (kind: 'ask' | 'post'): void => {
      if (kind === 'post') trackNewPost();
      else trackAskAQuestion();
      open(kind === 'post' ? SCREENS.SO_MAKE_A_POST : SO_ROUTES.ASK_A_QUESTION);
    },
  };
}

export function QuestionFab() {
  const styles = useThemedStyleSheet(generateStyles);
  // A missing id means a guest, the same test that the login detour uses.
  const isGuest = !useCoreContext().user.id;
  const { showNewPost, handleGuestAskAQuestion, handleAskQuestion } = useQuestionsFAB();
  // Permissions play no part for a guest: even with showNewPost set, the button asks for a
  // question.
  if (isGuest) {
    return (
      <View style={styles.belowList}>
        <Button fullWidth label="Ask Question" customStyle={styles.fab} onPress={handleGuestAskAQuestion} />
      </View>
    );
  }
  return (
    <View style={styles.floating}>
      <Button
        label={showNewPost ? 'Post' : 'Ask Question'}
        customStyle={styles.fab}
        onPress={() => handleAskQuestion(showNewPost ? 'post' : 'ask')}
      />
    </View>
  );
}
