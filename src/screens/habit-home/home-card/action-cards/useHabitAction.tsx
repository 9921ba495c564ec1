import { useState } from 'react';

import { logError } from '@/core/errors/logError';
import ErrorModal from '@/lumo/src/components/common/ErrorModal';
import { useOwnTasks } from '@/widgets/actions';

import type { HabitActionClick, IActionCardActions } from './habitActionClick';
import type { IActionCards } from './shape';

/** What row and grid hand to each of their cards. */
export interface IActionCardSetting extends Pick<IActionCards, 'errorData'> {
  mainCategory?: string;
  actions: Partial<IActionCardActions>;
}

/** Runs a card's action. `errorDialog` tells why the back end has refused it. */
export function useHabitAction({ actions, errorData }: IActionCardSetting, onSuccess?: () => void) {
  const [refusal, setRefusal] = useState<{ message?: string }>();
  const calls = useOwnTasks();

  function run(click: HabitActionClick): void {
    if (calls.isBusyNow() || !actions.onHabitActionClicked) return;
    const task = Promise.resolve(actions.onHabitActionClicked(click));
    if (click.action !== 'ENDPOINT') task.catch(logError);
    else calls.waitFor(task.then((answer) => (answer?.status ? onSuccess?.() : setRefusal({ ...answer }))));
  }

  const errorDialog = refusal && (
    <ErrorModal
      errorText={refusal.message}
      buttonText={errorData?.buttonText}
      image={errorData?.errImage}
      handleCloseErrorModal={() => setRefusal(undefined)}
    />
  );
  return { run, isBusy: calls.isBusy, errorDialog };
}
