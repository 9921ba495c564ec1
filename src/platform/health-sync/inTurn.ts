import { noop } from 'es-toolkit';

let lastTurn: Promise<unknown> = Promise.resolve();

/** Else a slow connect could end after the disconnect that followed it. */
export function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const turn = lastTurn.then(operation);
  lastTurn = turn.catch(noop);
  return turn;
}
