import { omit } from 'es-toolkit';
import { create } from 'zustand';

import { watchCustomer } from '../customer';
import type { Changeable } from './changeable';
import { areChangesHeld, whenChangesMayRun } from './standstill';

export interface IAhead<Value> {
  value: Value;
  /** Gets the latest value that is on its way, and undefined once what the back end last said counts again. */
  show(this: void, latest: Value | undefined): void;
}

interface IUnderWay {
  isTheirs: () => boolean;
  ahead?: IAhead<unknown>;
}

type Changes = Partial<Record<Changeable, readonly IUnderWay[]>>;

const useChanges = create<Changes>(() => ({}));

const changesOf = (changes: Changes, what: Changeable) => changes[what]?.filter(({ isTheirs }) => isTheirs()) ?? [];

/** Whether a change is on its way or waits for its turn, or its outcome is still being looked up. */
export const isChanging = (what: Changeable): boolean => changesOf(useChanges.getState(), what).length > 0;
export const useIsChanging = (what: Changeable): boolean =>
  useChanges((changes) => changesOf(changes, what).length > 0);

function showLatest(what: Changeable, { show }: IAhead<unknown>): void {
  const latest = changesOf(useChanges.getState(), what).findLast(({ ahead }) => ahead?.show === show);
  show(latest?.ahead?.value);
}

/** Notes a change until the returned function is called. */
export function noteChange(what: Changeable, ahead?: IAhead<unknown>): () => void {
  const change: IUnderWay = { isTheirs: watchCustomer(), ahead };
  useChanges.setState((changes) => ({ [what]: [...changesOf(changes, what), change] }));
  // While an order is being made, the screen goes on saying what that one is: where its parcel goes.
  if (ahead && areChangesHeld()) void whenChangesMayRun().then(() => showLatest(what, ahead));
  else if (ahead) showLatest(what, ahead);
  return () => {
    // What has an id of the customer's in its name must not stay behind it.
    useChanges.setState((changes) => {
      const others = changesOf(changes, what).filter((other) => other !== change);
      return others.length > 0 ? { ...changes, [what]: others } : omit(changes, [what]);
    }, true);
    if (ahead && change.isTheirs()) showLatest(what, ahead);
  };
}
