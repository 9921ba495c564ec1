import { isEqual, omit } from 'es-toolkit';
import { create } from 'zustand';

import type { Changeable } from './changeable';

/** What the customer wants. Wishes with the same `about` exclude each other: only the latest counts. */
export interface IWish<Value = unknown> {
  about: string;
  value?: Value;
}

/**
 * "refused": nothing was changed, and the customer has read why. "lost": nobody can tell whether it was made, or the
 * customer has left. "replaced": never sent, since they wanted something else by then.
 */
export type ChangeOutcome = 'done' | 'refused' | 'lost' | 'replaced';

export interface IChangeUnderWay {
  isTheirs: () => boolean;
  wish?: IWish;
  outcome: Promise<ChangeOutcome>;
}

type Changes = Partial<Record<Changeable, readonly IChangeUnderWay[]>>;

const useChanges = create<Changes>(() => ({}));

const changesOf = (changes: Changes, what: Changeable): readonly IChangeUnderWay[] =>
  changes[what]?.filter(({ isTheirs }) => isTheirs()) ?? [];

const isAmong = (changes: Changes, what: Changeable, about?: string): boolean =>
  changesOf(changes, what).some(({ wish }) => about === undefined || wish?.about === about);

/**
 * Whether a change is on its way or waits for its turn, or its outcome is still being looked up. `about` is that of a
 * wish: without it any change of the thing counts.
 */
export const isChanging = (what: Changeable, about?: string): boolean => isAmong(useChanges.getState(), what, about);
export const useIsChanging = (what: Changeable, about?: string): boolean =>
  useChanges((changes) => isAmong(changes, what, about));

const findLatest = (what: Changeable, about: string) =>
  changesOf(useChanges.getState(), what).findLast(({ wish }) => wish?.about === about);

/** The latest change of its kind, if it is for the same. */
export function findSame(what: Changeable, wish?: IWish): IChangeUnderWay | undefined {
  const latest = wish && findLatest(what, wish.about);
  return isEqual(latest?.wish?.value, wish?.value) ? latest : undefined;
}

export const isReplaced = (what: Changeable, change: IChangeUnderWay): boolean =>
  change.wish !== undefined && findLatest(what, change.wish.about) !== change;

/** Notes a change until the returned function is called. */
export function noteChange(what: Changeable, change: IChangeUnderWay): () => void {
  useChanges.setState((changes) => ({ [what]: [...changesOf(changes, what), change] }));
  return () => {
    // What has an id of the customer's in its name must not stay behind it.
    useChanges.setState((changes) => {
      const others = changesOf(changes, what).filter((other) => other !== change);
      return others.length > 0 ? { ...changes, [what]: others } : omit(changes, [what]);
    }, true);
  };
}
