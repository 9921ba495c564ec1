import type { IAppAction } from '@/core/actions';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { recordsOf } from '@/lumo/src/utils/serverData';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useAppUtilities } from '@/stores/app-utilities';

import type { IActionContext } from './actionTable';
import { runAppAction } from './runAppAction';

type ActionList = readonly IAppAction[] | null;

export function createAppActions(context: IActionContext) {
  /** Never rejects. Only "ENDPOINT" resolves to something: the outcome of its call, which the customer knows by then. */
  const handleAppAction = (action: IAppAction) => runAppAction(action, context);

  /** Starts the actions in their order, without waiting for any. */
  function handleAppActions(list?: ActionList): void {
    for (const record of recordsOf(list)) void handleAppAction(record);
  }

  /** Resolves when all have run. */
  async function handleAppActionsAsync(list?: ActionList): Promise<void> {
    await Promise.all(recordsOf(list).map(handleAppAction));
  }

  return { handleAppAction, handleAppActions, handleAppActionsAsync };
}

/** For everything that servers, pages and links ask of the app by name. */
export function useAppActions(): ReturnType<typeof createAppActions> {
  const { actions: utilities } = useAppUtilities();
  const { handleRefetchAppConfig } = useReFetchAppConfig('useAppActions');
  const texts = useLocalisationContext();
  return createAppActions({ utilities, refetchAppConfig: handleRefetchAppConfig, texts });
}
