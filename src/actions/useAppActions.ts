import { isPlainObject } from 'es-toolkit';

import type { IAppAction } from '@/core/actions';
import { logError } from '@/core/errors/logError';
import { recordsOf } from '@/lumo/src/utils/serverData';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useAppUtilities } from '@/stores/app-utilities';

import { type ActionData, type IActionContext, installedActions } from './actionTable';
import { reportEvent } from './groups/analytics';
import { callEndpoint, followAnswer, type IEndpointAnswer } from './groups/endpoint';

type ActionList = readonly IAppAction[] | null;

export function createAppActions(context: IActionContext) {
  async function run(action: string, data: ActionData): Promise<void> {
    try {
      const actions = installedActions();
      if (!Object.hasOwn(actions, action)) throw new Error('No action has this name.');
      await actions[action]!(data, context);
    } catch (error) {
      logError(error, { context: 'handleAppAction', action });
    }
  }

  /** Never rejects. Only "ENDPOINT" resolves to something: the outcome of its call. */
  async function handleAppAction({
    action,
    actionData,
    analyticsPayload,
  }: IAppAction): Promise<IEndpointAnswer | undefined> {
    const data = isPlainObject(actionData) ? actionData : {};
    if (isPlainObject(analyticsPayload)) reportEvent(analyticsPayload);
    if (action === 'ENDPOINT') return callEndpoint(data);
    await run(action, data);
    return undefined;
  }

  /** Starts the actions in their order, without waiting for any. */
  function handleAppActions(list?: ActionList): void {
    for (const record of recordsOf(list)) void handleAppAction(record);
  }

  /** Resolves when all have run. Nobody else hears the answers of their calls, so they are followed here. */
  async function handleAppActionsAsync(list?: ActionList): Promise<void> {
    const runAndFollow = async (record: IAppAction) => {
      const answer = await handleAppAction(record);
      if (answer) followAnswer(answer, context);
    };
    await Promise.all(recordsOf(list).map(runAndFollow));
  }

  return { handleAppAction, handleAppActions, handleAppActionsAsync };
}

/** The dispatcher of everything that servers, pages and links ask of the app by name. */
export function useAppActions(): ReturnType<typeof createAppActions> {
  const { actions: utilities } = useAppUtilities();
  const { handleRefetchAppConfig } = useReFetchAppConfig('useAppActions');
  return createAppActions({ utilities, refetchAppConfig: handleRefetchAppConfig });
}
