import { isPlainObject } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import type { IAppAction } from '@/core/actions';
import { logError } from '@/core/errors/logError';

import { type ActionData, type IActionContext, installedActions } from './actionTable';
import { reportEvent } from './groups/analytics';
import { askBackEnd } from './groups/endpoint';
import { keepUnderWay, type Outcome, outcomeUnderWay } from './underWay';

/** Run each time: what holds may have changed since the one that is under way has begun. */
const ALWAYS_RUN: readonly string[] = ['REFETCH_APP_CONFIG', 'SET_IN_LOCAL_STORAGE'];

// What an async function returns need not be an instance of the global `Promise` on a phone.
const isThenable = (task: unknown): task is PromiseLike<unknown> => typeof get(task, 'then') === 'function';

/** Returns nothing for an action that has ended already, as most do. */
function start(action: string, data: ActionData, context: IActionContext): Outcome | undefined {
  if (action === 'ENDPOINT') return askBackEnd(data, context);
  const actions = installedActions();
  if (!Object.hasOwn(actions, action)) throw new Error('No action has this name.');
  const task = actions[action]!(data, context);
  return isThenable(task) ? Promise.resolve(task).then(() => undefined) : undefined;
}

/**
 * The one road of every named action, whoever asks for it and by whichever spelling. What is pressed again while it is
 * under way isn't done again: who pressed waits for the same outcome.
 */
export async function runAppAction(
  { action, actionData, analyticsPayload }: IAppAction,
  context: IActionContext,
): Outcome {
  const data = isPlainObject(actionData) ? actionData : {};
  const before = outcomeUnderWay({ action, actionData: data });
  if (before) return before;

  function fail(error: unknown): undefined {
    logError(error, { context: 'handleAppAction', action });
  }
  if (isPlainObject(analyticsPayload)) reportEvent(analyticsPayload);
  try {
    const outcome = start(action, data, context)?.catch(fail);
    if (outcome && !ALWAYS_RUN.includes(action)) keepUnderWay({ action, actionData: data }, outcome);
    return await outcome;
  } catch (error) {
    return fail(error);
  }
}
