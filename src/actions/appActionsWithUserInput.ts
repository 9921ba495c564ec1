import type { IAppAction } from '@/core/actions';
import { anyRecord } from '@/core/shape';

import type { ActionData } from './actionTable';

function dataWithInput({ action, actionData = {} }: IAppAction, input: ActionData, eventInput: ActionData): ActionData {
  if (action === 'TRIGGER_EVENTS') {
    return { ...actionData, eventData: { ...anyRecord(actionData.eventData), ...eventInput } };
  }
  if (action !== 'ENDPOINT') return { ...actionData, ...input };
  const body = anyRecord(actionData.endpointBody);
  return { ...actionData, endpointBody: { ...body, data: { ...anyRecord(body?.data), ...input } } };
}

/** Copies of the actions with what the customer entered, each where its kind expects it. Events get `eventInput`. */
export const appActionsWithUserInput = (
  actions: readonly IAppAction[],
  input: ActionData = {},
  eventInput: ActionData = {},
): IAppAction[] => actions.map((action) => ({ ...action, actionData: dataWithInput(action, input, eventInput) }));
