/*
 * Runs the account deletion inside the sheet: it asks for the steps on mount, shows a spinner
 * while they load, and then draws the step that the hook's state names. The hook is called here,
 * above the steps, so the chosen reason outlives the change from one step to the next. The steps
 * get state and actions as props and call the actions to move on.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { CancelOptionsDetails } from './CancelOptionsDetails';
import { ConfirmationCard } from './ConfirmationCard';
import { generateStyles } from './deletion.styles';
import { ACCOUNT_STEPS } from './deletionFlow';
import { DetailInfo } from './DetailInfo';
import { type DeletionActions, type DeletionState, useDeleteAccount } from './useDeleteAccount';

function DeleteUserAccount({ state, actions }: { state: DeletionState; actions: DeletionActions }) {
  const { selectedCancelOptionValue, isLoading } = state;
  // Without data, {} leaves currentStep undefined, and the switch ends in null.
  const { currentStep, details, cancelOptionsDetails: reasons, confirmation } = state.deleteAccountModalData ?? {};
  switch (currentStep) {
    case ACCOUNT_STEPS.DETAILS:
      // A step whose data is missing draws nothing instead of failing on absent texts.
      return details && <DetailInfo state={details} actions={actions} />;
    case ACCOUNT_STEPS.CANCEL_OPTIONS_DETAILS:
      return reasons && <CancelOptionsDetails state={{ ...reasons, selectedCancelOptionValue }} actions={actions} />;
    case ACCOUNT_STEPS.CONFIRMATION:
      return confirmation && <ConfirmationCard state={{ ...confirmation, isLoading }} actions={actions} />;
    default:
      return null;
  }
}

/** What the app's sheet shows to a customer who wants to delete the account. */
export function DeleteAccoutModal({ actions: { closeBottomSheet } }: { actions: { closeBottomSheet: () => void } }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  // The hook needs closeBottomSheet itself, and it is added to the actions below because
  // DetailInfo calls it from there.
  const [state, actions] = useDeleteAccount({ closeBottomSheet });
  const load = useEffectEvent(actions.fetchDeleteAccountConfig);
  // void drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void load(), []);
  return (
    <View style={styles.sheet}>
      {state.isLoading.deleteAccountDataLoading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={COLOR.PRIMARY[500]}
          style={styles.spinner}
        />
      ) : (
        <DeleteUserAccount state={state} actions={{ ...actions, closeBottomSheet }} />
      )}
    </View>
  );
}
