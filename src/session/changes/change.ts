import { noop } from 'es-toolkit';

import { LONGEST_CALL } from '@/core/http';
import { showToast, toast } from '@/core/toast';

import { watchCustomer } from '../customer';
import { fetchAnew, findObstacle, hasBeenMade, type IChange, send } from './changeCalls';
import { inTurn } from './inTurn';
import { tryUntilKnown } from './pageInFront';
import { type ChangeOutcome, findSame, type IChangeUnderWay, isReplaced, type IWish, noteChange } from './underWay';

/** In milliseconds, from the press on. Then customers are told that they needn't stay. */
const PATIENCE = 10_000;
/** For what is looked up in a change's turn: whoever is next in the queue waits until then. */
export const LOOK_UP = { timeout: PATIENCE };
const STILL_ON_ITS_WAY = 'This is taking longer than usual. We’ll tell you how it ends.';

const tellFailure = ({ failureText }: IChange, reason?: string) =>
  toast('warning', typeof failureText === 'function' ? failureText(reason) : reason || failureText);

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

  const isKnown = await fetchAnew(change, outcome === 'done');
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
