/*
 * Passes a click to the page's handler, waits for the answer and keeps a refusal in state until
 * its dialog is closed.
 */
import { useState } from 'react';

import { logError } from '@/core/errors/logError';
import ErrorModal from '@/lumo/src/components/common/ErrorModal';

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

  async function run(click: HabitActionClick): Promise<void> {
    if (!actions.onHabitActionClicked) return;
    const answer = await actions.onHabitActionClicked(click);
    // Other actions give no answer, and without this return each would count as refused. For
    // "ENDPOINT" a missing answer does: it spreads to `{}`, which opens the dialog without a
    // message.
    if (click.action !== 'ENDPOINT') return;
    if (answer?.status) onSuccess?.();
    else setRefusal({ ...answer });
  }

  const errorDialog = refusal && (
    <ErrorModal
      errorText={refusal.message}
      buttonText={errorData?.buttonText}
      image={errorData?.errImage}
      handleCloseErrorModal={() => setRefusal(undefined)}
    />
  );
  // A handler that throws or rejects is logged and opens no dialog.
  return { run: (click: HabitActionClick) => void run(click).catch(logError), errorDialog };
}
