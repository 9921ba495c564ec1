import { logError } from '@/core/errors/logError';
import { type IAnswer, isRefusal, readFailure } from '@/core/http';

import type { Changeable } from './changeable';
import type { IWish } from './underWay';

export interface IChange<Value = unknown> {
  what: Changeable;
  /** The same wish once more joins the change that is on its way. A newer one takes the place of one that still waits. */
  wish?: IWish<Value>;
  /** Looks up what the request needs, or whether it may go out: resolves to what speaks against it. */
  prepare?: () => Promise<string | void>;
  /** Ends by an answer, or by the longest time that a call has. Until then no other change of this thing is sent. */
  request: () => Promise<IAnswer>;
  /** Takes the new state out of a success, which then needs no refetch. False when the answer doesn't tell it. */
  takeIn?: (answer: IAnswer) => boolean;
  /**
   * Fetches anew what was changed, as part of the turn: with `LOOK_UP`, or nobody would be served for a minute.
   * `isDone`: the customer's change has worked, and nothing is looked up after a failure.
   */
  refetch: (isDone: boolean) => unknown;
  /** Whether the back end, as just fetched, has exactly what was asked for: then a change without an answer is done. */
  isMade?: () => boolean | Promise<boolean>;
  /** What didn't work, for when the back end gives no reason. A function decides for itself; "" says nothing. */
  failureText: string | ((reason?: string) => string);
  /** The same for when nobody can tell whether it was made, and a second one would stand beside the first. */
  unheardText?: string;
  /** What has worked. Read by customers who were told to wait for it, and have gone on to something else. */
  doneText?: string;
  /** They also read of a success that came at once, in the back end's words where it has some. */
  isAnnounced?: boolean;
}

// What a change asks of the back end, one after another. None of these rejects.

export interface IAnswered {
  outcome: 'done' | 'refused' | 'lost';
  /** The back end's own words. */
  message?: string;
  /** There was no answer at all, so the back end may still be at work. */
  isUnheard?: boolean;
}

function outcomeOf(error: unknown, what: Changeable): IAnswered {
  logError(error, { context: 'change', what });
  const failure = readFailure(error);
  const isUnheard = failure.status === undefined;
  return { outcome: isRefusal(failure) ? 'refused' : 'lost', message: failure.answer?.message, isUnheard };
}

export async function send({ what, request, takeIn }: IChange): Promise<IAnswered> {
  try {
    const answer = await request();
    const { isError, status, message } = answer;
    if (isError || status === false) return { outcome: 'refused', message };
    return { outcome: takeIn?.(answer) === false ? 'lost' : 'done', message };
  } catch (error) {
    return outcomeOf(error, what);
  }
}

/** Resolves to what keeps the request from going out. */
export async function findObstacle({ what, prepare }: IChange): Promise<IAnswered | undefined> {
  try {
    const message = await prepare?.();
    return message ? { outcome: 'refused', message } : undefined;
  } catch (error) {
    return { ...outcomeOf(error, what), outcome: 'refused' };
  }
}

export async function hasBeenMade({ what, isMade }: IChange): Promise<boolean> {
  try {
    return (await isMade?.()) ?? false;
  } catch (error) {
    logError(error, { context: 'isMade', what });
    return false;
  }
}

/** Resolves to whether the app has the state of the back end. */
export async function fetchAnew({ what, refetch }: IChange, isDone = false): Promise<boolean> {
  try {
    return (await refetch(isDone)) !== false;
  } catch (error) {
    logError(error, { context: 'refetch', what });
    return false;
  }
}
