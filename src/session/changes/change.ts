import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { type IAnswer, isRefusal, LONGEST_CALL, readFailure } from '@/core/http';
import { showToast, toast } from '@/core/toast';

import { watchCustomer } from '../customer';
import type { Changeable } from './changeable';
import { inTurn } from './inTurn';
import { tryUntilKnown } from './pageInFront';
import { type ChangeOutcome, findSame, type IChangeUnderWay, isReplaced, type IWish, noteChange } from './underWay';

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
  /** Fetches anew what was changed, as part of the turn: with `LOOK_UP`, or nobody would be served for a minute. */
  refetch: () => unknown;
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

/** In milliseconds, from the press on. Then customers are told that they needn't stay. */
const PATIENCE = 10_000;
/** For what is looked up in a change's turn: whoever is next in the queue waits until then. */
export const LOOK_UP = { timeout: PATIENCE };
const STILL_ON_ITS_WAY = 'This is taking longer than usual. We’ll tell you how it ends.';

const tellFailure = ({ failureText }: IChange, reason?: string) =>
  toast('warning', typeof failureText === 'function' ? failureText(reason) : reason || failureText);

interface IAnswered {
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

async function send({ what, request, takeIn }: IChange): Promise<IAnswered> {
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
async function findObstacle({ what, prepare }: IChange): Promise<IAnswered | undefined> {
  try {
    const message = await prepare?.();
    return message ? { outcome: 'refused', message } : undefined;
  } catch (error) {
    return { ...outcomeOf(error, what), outcome: 'refused' };
  }
}

async function hasBeenMade({ what, isMade }: IChange): Promise<boolean> {
  try {
    return (await isMade?.()) ?? false;
  } catch (error) {
    logError(error, { context: 'isMade', what });
    return false;
  }
}

/** Resolves to whether the app has the state of the back end. */
async function fetchAnew({ what, refetch }: IChange): Promise<boolean> {
  try {
    return (await refetch()) !== false;
  } catch (error) {
    logError(error, { context: 'refetch', what });
    return false;
  }
}

interface IRun extends IChangeUnderWay {
  /** Known before the turn is over: that lasts until the screens have what the back end has. */
  end: (outcome: ChangeOutcome) => void;
  isToldToWait: boolean;
}

function startRun(wish?: IWish): IRun {
  let end: IRun['end'] = noop;
  const outcome = new Promise<ChangeOutcome>((resolve) => (end = resolve));
  return { wish, outcome, end, isToldToWait: false, isTheirs: watchCustomer() };
}

/** Those without an answer that may turn out to be made after all. */
const unsure = new Set<IChange>();

/** After a lost answer the back end may still be at work, for as long as a call may last. */
async function lookAgain(change: IChange, outcome: ChangeOutcome): Promise<void> {
  const isLost = outcome === 'lost';
  const end = performance.now() + (isLost ? LONGEST_CALL : 0);
  if (isLost) unsure.add(change);
  await tryUntilKnown(async () => {
    const isKnown = await inTurn(change.what, () => fetchAnew(change));
    const isMade = isLost && isKnown === true && (await hasBeenMade(change));
    if (isMade && unsure.has(change)) toast('success', change.doneText);
    return isMade || (isKnown === true && performance.now() >= end);
  });
  unsure.delete(change);
}

/** Who has heard since that the same, or something in its place, has worked mustn't hear it again of the first try. */
function settle({ what, wish }: IChange): void {
  for (const lost of unsure) if (lost.what === what && lost.wish?.about === wish?.about) unsure.delete(lost);
}

async function carryOut(change: IChange, run: IRun): Promise<ChangeOutcome> {
  const { what, takeIn, isAnnounced, doneText } = change;
  const { isTheirs } = run;
  const isWanted = () => !isReplaced(what, run);
  if (!isWanted()) return 'replaced';
  const answered = (await findObstacle(change)) ?? (isTheirs() ? await send(change) : undefined);
  if (!answered || !isTheirs()) return 'lost';

  function succeed(reason?: string): 'done' {
    settle(change);
    if (isAnnounced) toast('success', reason || doneText);
    else if (run.isToldToWait && isWanted()) toast('success', doneText);
    return 'done';
  }
  const { outcome, message, isUnheard } = answered;
  // Else they would take it for the newer wish's failure.
  if (outcome === 'refused' && isWanted()) tellFailure(change, message);
  if (outcome === 'done' && takeIn) return succeed(message);
  if (outcome === 'done') run.end(succeed(message));

  const isKnown = await fetchAnew(change);
  const isMade = outcome === 'lost' && isKnown && (await hasBeenMade(change));
  if (!isTheirs()) return 'lost';
  if (isMade) return succeed();
  if (outcome === 'lost' && isWanted()) {
    if (change.unheardText && (isUnheard || !isKnown)) toast('warning', change.unheardText);
    else tellFailure(change, message);
  }
  if (outcome === 'lost' || !isKnown) void lookAgain(change, outcome);
  return outcome;
}

async function runInTurn(change: IChange, run: IRun): Promise<void> {
  const forget = noteChange(change.what, run);
  let outcome: ChangeOutcome | undefined;
  try {
    outcome = await inTurn(change.what, () => carryOut(change, run));
  } finally {
    forget();
    run.end(outcome ?? 'lost');
  }
}

/** Tells whoever waits for long that they needn't stay. */
function limitWait({ what, doneText }: IChange, run: IRun): void {
  const timer = setTimeout(() => {
    if (!doneText || !run.isTheirs() || isReplaced(what, run)) return;
    run.isToldToWait = true;
    showToast({ type: 'info', text1: STILL_ON_ITS_WAY });
  }, PATIENCE);
  void run.outcome.then(() => clearTimeout(timer));
}

/**
 * Sends what changes something for the customer. Never rejects, and ends when the outcome is known, be it after a
 * minute: until then `useIsChanging` tells that it is on its way, and nothing has been called failed.
 */
export function change<Value>(details: IChange<Value>): Promise<ChangeOutcome> {
  const same = findSame(details.what, details.wish);
  if (same) return same.outcome;
  const run = startRun(details.wish);
  void runInTurn(details, run);
  limitWait(details, run);
  return run.outcome;
}
