import { isPlainObject } from 'es-toolkit';

import { type ActionData, useAppActions, useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { logError } from '@/core/errors/logError';

import type { IStepAction } from './step';

/** What the customer chose: laid over the body of each "ENDPOINT" and over the data of each "TRIGGER_EVENTS". */
export interface IStepInput {
  endpointBody?: ActionData;
  eventData?: ActionData;
}

const FIELD_FOR_INPUT = new Map<string, keyof IStepInput>([
  ['ENDPOINT', 'endpointBody'],
  ['TRIGGER_EVENTS', 'eventData'],
]);

export function withInput(action: IStepAction, input: IStepInput): IStepAction {
  const field = FIELD_FOR_INPUT.get(action.actionName);
  if (!field || !input[field]) return action;
  const own = action.actionData?.[field];
  return {
    ...action,
    actionData: { ...action.actionData, [field]: { ...(isPlainObject(own) && own), ...input[field] } },
  };
}

export function useStepActions() {
  const { onEventSwitch } = useEventSwitch();
  const { handleAppAction } = useAppActions();

  async function run(action: IStepAction | IAppAction, input: IStepInput): Promise<boolean> {
    const answer = await ('actionName' in action
      ? onEventSwitch(action.actionName, withInput(action, input).actionData)
      : handleAppAction(action));
    return answer?.status ?? true;
  }

  function logFailure(error: unknown): false {
    logError(error, { context: 'runStepActions' });
    return false;
  }

  /**
   * Starts the actions in their order and waits for all. Never rejects: false tells that one has failed, which the
   * customer has been told. `input` is for a step's own actions; app actions take theirs by `appActionsWithUserInput`.
   */
  async function runStepActions(actions: readonly (IStepAction | IAppAction)[], input: IStepInput = {}) {
    const outcomes = await Promise.all(actions.map((action) => run(action, input).catch(logFailure)));
    return outcomes.every(Boolean);
  }

  return { runStepActions };
}
