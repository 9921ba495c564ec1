import { isEqual, isFunction, isPlainObject, omitBy, without } from 'es-toolkit';
import { create } from 'zustand';

import { LONGEST_CALL } from '@/core/http';
import { watchCustomer } from '@/session/customer';

import type { ActionData } from './actionTable';
import type { IEndpointAnswer } from './groups/endpoint';

/** An action as the back end has described it to the one who presses. */
export interface IPressed {
  action?: string;
  actionData?: unknown;
}

/** Never rejects. Only "ENDPOINT" has an answer. */
export type Outcome = Promise<IEndpointAnswer | undefined>;

interface IRun {
  action: string;
  values: ActionData;
  isStillTheirs: () => boolean;
  outcome: Outcome;
}

/** What never ends, such as a question that the phone has forgotten, must not stop its control for ever. */
const LIMIT = LONGEST_CALL + 5000;

const useRuns = create<{ runs: readonly IRun[] }>(() => ({ runs: [] }));

/** Each press may hand over new operations with the same data. */
const valuesOf = (data: unknown): ActionData =>
  isPlainObject(data) ? omitBy(data, (value) => value === undefined || isFunction(value)) : {};

function findRun(runs: readonly IRun[], { action, actionData }: IPressed): IRun | undefined {
  const ofName = runs.filter((run) => run.action === action && run.isStillTheirs());
  if (ofName.length === 0) return undefined;
  const values = valuesOf(actionData);
  return ofName.find((run) => isEqual(run.values, values));
}

/** What the same action will come to, when it was pressed before and hasn't ended. */
export const outcomeUnderWay = (pressed: IPressed): Outcome | undefined =>
  findRun(useRuns.getState().runs, pressed)?.outcome;

type Pressed = IPressed | readonly (IPressed | null)[] | null;

const isAmong = (runs: readonly IRun[], pressed?: Pressed): boolean =>
  runs.length > 0 && [pressed].flat().some((one) => isPlainObject(one) && !!findRun(runs, one));

/**
 * Whether a press would start nothing, for what it does besides, such as reporting it: the second one comes before the
 * control looks busy. One of its actions may have ended while another is still under way.
 */
export function isUnderWay(pressed?: Pressed): boolean {
  const { runs } = useRuns.getState();
  const actions = [pressed].flat().filter((one) => isPlainObject(one));
  return actions.length > 0 && actions.every((one) => findRun(runs, one) !== undefined);
}

/** Tells a control that its action, or one of its actions, is under way, whoever has pressed it. */
export const useIsUnderWay = (pressed?: Pressed): boolean => useRuns(({ runs }) => isAmong(runs, pressed));

/** The same for a row of controls that the library draws. */
export function useFindUnderWay(): (pressed?: Pressed) => boolean {
  const runs = useRuns((store) => store.runs);
  return (pressed) => isAmong(runs, pressed);
}

export function keepUnderWay({ action, actionData }: IPressed & { action: string }, outcome: Outcome): void {
  const run: IRun = { action, values: valuesOf(actionData), isStillTheirs: watchCustomer(), outcome };
  const forget = () => useRuns.setState(({ runs }) => ({ runs: without(runs, run) }));
  const limit = setTimeout(forget, LIMIT);
  useRuns.setState(({ runs }) => ({ runs: [...runs, run] }));
  void outcome.then(() => {
    clearTimeout(limit);
    forget();
  });
}
