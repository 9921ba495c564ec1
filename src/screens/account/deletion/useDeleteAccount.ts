import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { useIsChanging } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { deleteUser } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchDeletionFlow, type IChosenReason, type IDeletionFlow, type IStepLink, type Step } from './deletionFlow';

/** Leads through the steps that the back end describes, and deletes the account at their end. */
export function useDeleteAccount({ closeBottomSheet = noop }: { closeBottomSheet?: () => void } = {}) {
  const { handleAppAction } = useAppActions();
  const [deleteAccountModalData, setFlow] = useState<IDeletionFlow>();
  const [reason, setReason] = useState<IChosenReason>({ value: null, deleteNote: null });
  const [deleteAccountDataLoading, setIsFetching] = useState(false);
  const deleteAccountLoading = useIsChanging('account');
  const isOpen = useRef(true);
  useEffect(() => {
    const isTheirs = watchCustomer();
    isOpen.current = true;
    // The end of the login closes the sheet too, and the last step is still to come.
    return () => void (isOpen.current = !isTheirs());
  }, []);

  const [reasonOfDeletion, message] = [reason.value ?? '', reason.deleteNote ?? ''];
  const reportedReason = { Message: message, 'Reason of deletion': reasonOfDeletion };

  async function fetchDeleteAccountConfig(): Promise<void> {
    setIsFetching(true);
    try {
      setFlow(await fetchDeletionFlow());
    } catch (error) {
      closeBottomSheet();
      apiErrorToastAndEvent({ error, showToast: true });
    }
    setIsFetching(false);
  }

  const setCurrentStepHandler = ({ nextStep = '' }: IStepLink['actionData'] = {}) =>
    setFlow((flow) => ({ ...flow, currentStep: nextStep }));

  /** Login, cart, addresses and contacts are forgotten by the deletion itself, which also reports it. */
  async function deleteAccount({ action, actionData }: IStepLink): Promise<void> {
    const isDeleted = await deleteUser({ reasonOfDeletion, message });
    // Whoever has closed the sheet meanwhile reads of it, and stays where they are.
    if (!isDeleted || !isOpen.current) return;
    closeBottomSheet();
    setCurrentStepHandler(actionData);
    if (action) void handleAppAction({ action, actionData });
  }

  const state = {
    isLoading: { deleteAccountDataLoading, deleteAccountLoading },
    deleteAccountModalData,
    selectedCancelOptionValue: reason,
  };
  const actions = {
    fetchDeleteAccountConfig,
    setCurrentStepHandler,
    // A second tap on the chosen reason keeps what was typed for it.
    setCancelOptionValue: (value: string) =>
      setReason((chosen) => (chosen.value === value ? chosen : { value, deleteNote: value })),
    setCancelOtherOptionValue: (deleteNote: string) => setReason(({ value }) => ({ value, deleteNote })),
    openBottomSheet: (link: IAppAction) => void handleAppAction(link),
    handleDeleteAccount: (link: IStepLink) => void deleteAccount(link),
    triggeredDeleteProfileClickedAnalytics: ({ lists }: Pick<Step<'details'>, 'lists'>) =>
      analytics.trigger(
        EVENT_MAP.DELETE_PROFILE_CLICKED,
        Object.fromEntries(lists.map(({ text, value }) => [text, value])),
      ),
    triggeredDeleteProfileReasonViewedAnalytics: () => analytics.trigger(EVENT_MAP.DELETE_REASON_VIEWED, {}),
    triggeredDeleteProfileConfirmationViewedAnalytics: () =>
      analytics.trigger(EVENT_MAP.DELETE_CONFIRMATION_VIEWED, reportedReason),
  };
  return [state, actions] as const;
}

export type DeletionState = ReturnType<typeof useDeleteAccount>[0];
export type DeletionActions = ReturnType<typeof useDeleteAccount>[1] & { closeBottomSheet: () => void };
