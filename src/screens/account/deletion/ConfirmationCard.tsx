/*
 * Asks the customer to type a given word before the account is deleted. The typed text stays in
 * this component, and the buttons open when it equals deleteText. A press passes the button's link
 * to handleDeleteAccount, and while the hook's loading flag is set the buttons are blocked.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './deletion.styles';
import type { Step } from './deletionFlow';
import { StepButtons } from './StepButtons';
import type { DeletionActions, DeletionState } from './useDeleteAccount';

interface IConfirmationCardProps {
  /**
   * The step's own data, joined with the hook's loading flags, of which deleteAccountLoading is
   * read here.
   */
  state: Step<'confirmation'> & Pick<DeletionState, 'isLoading'>;
  actions: DeletionActions;
}

/** The last step. Each of its buttons deletes. */
export function ConfirmationCard({ state, actions }: IConfirmationCardProps) {
  const { title, subTitle, deleteText, placeholderText, cta, isLoading } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  // Held in capitals and compared with deleteText in capitals: "delete" becomes "DELETE" and
  // matches. Blanks aren't trimmed, so "DELETE " with one at its end doesn't.
  const [typed, setTyped] = useState('');
  const report = useEffectEvent(actions.triggeredDeleteProfileConfirmationViewedAnalytics);
  // The empty list ties the report to the mount, so typing, which renders the card again, doesn't
  // repeat it.
  useEffect(() => report(), []);

  return (
    <View style={styles.step}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Typography role="heading" variant="heading-sm-bold">
          {title}
        </Typography>
        <Typography variant="body-base-regular">
          <RenderHtml>{subTitle}</RenderHtml>
        </Typography>
      </ScrollView>
      <ThemedTextInput
        accessibilityLabel={placeholderText || deleteText}
        placeholder={placeholderText}
        placeholderTextColor={COLOR.TEXT.DISABLED_TEXT}
        // Android's suggestions double the letters of a text that is changed while it is typed.
        keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
        autoCorrect={false}
        value={typed}
        onChangeText={(text) => setTyped(text.toUpperCase())}
      />
      <StepButtons
        cta={cta}
        disabled={typed !== deleteText.toUpperCase()}
        isBusy={isLoading.deleteAccountLoading}
        onPress={({ link }) => actions.handleDeleteAccount(link)}
      />
    </View>
  );
}
