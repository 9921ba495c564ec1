import { noop, TimeoutError, withTimeout } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { type IAnswer, isRefusal, readFailure } from '@/core/http';
import { toast } from '@/core/toast';

import { watchCustomer } from '../customer';
import type { Changeable } from './changeable';
import { inTurn } from './inTurn';
import { type IAhead, noteChange } from './underWay';

/** "refused": the back end has said no. "lost": nobody can tell whether it was made, or the customer has left. */
export type ChangeOutcome = 'done' | 'refused' | 'lost';

export interface IChange<Value = unknown> {
  what: Changeable;
  request: () => Promise<IAnswer>;
  /** Takes the new state out of a success, which then needs no refetch. False when the answer doesn't tell it. */
  takeIn?: (answer: IAnswer) => boolean;
  /** Fetches anew what was changed. Runs in the change's turn, so it must not wait for one itself. */
  refetch: () => unknown;
  /** Whether a change whose answer was lost has been made after all, as the refetched state shows: then it's done. */
  isMade?: () => boolean | Promise<boolean>;
  /** What didn't work, for when the back end gives no reason. A function decides for itself; "" says nothing. */
  failureText: string | (() => string);
  /** The same for when nobody can tell whether it was made, and a second one would stand beside the first. */
  unheardText?: string;
  /** The customer also reads the message of a success. */
  isAnnounced?: boolean;
  /** Shows the new value from the press on, and the old one again after a failure. */
  ahead?: IAhead<Value>;
}

/** In milliseconds, for the answer and again for the refetch. Whoever is next in the queue waits until then. */
const PATIENCE = 10_000;

async function fetchAnew({ what, refetch }: IChange): Promise<void> {
  try {
    await withTimeout(async () => refetch(), PATIENCE);
  } catch (error) {
    logError(error, { context: 'refetch', what });
  }
}

/** The back end may have made a late change only now. */
async function lookAgainAfter(answer: Promise<unknown>, change: IChange, isTheirs: () => boolean): Promise<void> {
  await answer.catch(noop);
  if (isTheirs()) await inTurn(change.what, () => fetchAnew(change));
}

async function answerOf(change: IChange, isTheirs: () => boolean): Promise<IAnswer> {
  const answer = change.request();
  try {
    return await withTimeout(() => answer, PATIENCE);
  } catch (error) {
    if (error instanceof TimeoutError) void lookAgainAfter(answer, change, isTheirs);
    throw error;
  }
}

interface IAnswered {
  outcome: ChangeOutcome;
  /** The back end's own words. */
  message?: string;
}

async function send(change: IChange, isTheirs: () => boolean): Promise<IAnswered> {
  try {
    const answer = await answerOf(change, isTheirs);
    const { isError, status, message } = answer;
    if (isError || status === false) return { outcome: 'refused', message };
    return { outcome: change.takeIn?.(answer) === false ? 'lost' : 'done', message };
  } catch (error) {
    logError(error, { context: 'change', what: change.what });
    const failure = readFailure(error);
    return { outcome: isRefusal(failure) ? 'refused' : 'lost', message: failure.answer?.message };
  }
}

async function hasBeenMade({ what, isMade }: IChange): Promise<boolean> {
  try {
    return isMade !== undefined && (await withTimeout(async () => isMade(), PATIENCE));
  } catch (error) {
    logError(error, { context: 'isMade', what });
    return false;
  }
}

const tellFailure = ({ failureText }: IChange, reason?: string) =>
  toast('warning', typeof failureText === 'function' ? failureText() : reason || failureText);

async function carryOut(change: IChange): Promise<ChangeOutcome> {
  const { takeIn, isAnnounced } = change;
  const isTheirs = watchCustomer();
  const { outcome, message } = await send(change, isTheirs);
  if (!isTheirs()) return 'lost';
  if (outcome === 'refused') tellFailure(change, message);
  if (outcome === 'done' && isAnnounced) toast('success', message);
  if (outcome === 'done' && takeIn) return 'done';

  await fetchAnew(change);
  if (outcome !== 'lost' || !isTheirs()) return outcome;
  const isMade = await hasBeenMade(change);
  if (isMade || !isTheirs()) return isMade ? 'done' : 'lost';
  tellFailure({ ...change, failureText: change.unheardText ?? change.failureText }, message);
  return 'lost';
}

/**
 * Sends what changes something for the customer. Never rejects; of a failure the customer has been told by then, and
 * the screens have the state that the back end is in.
 */
export async function change<Value>(details: IChange<Value>): Promise<ChangeOutcome> {
  const end = noteChange(details.what, details.ahead);
  try {
    return (await inTurn(details.what, () => carryOut(details))) ?? 'lost';
  } finally {
    end();
  }
}
