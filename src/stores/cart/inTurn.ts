import { Mutex } from 'es-toolkit';

import { whenChangesMayRun } from '@/session/changes';

import { AT_REST, useCartStore, watchCart } from './useCartStore';

interface IQueue {
  isSameCart: () => boolean;
  turn: Mutex;
  /** What shows, in the store, each operation that has been called and hasn't ended. */
  marks: (() => void)[];
}

let queue: IQueue | undefined;

/**
 * Runs the cart's operations one after another, in the order of their calls: each finds the cart, and a guest's cart
 * id, as the one before left them. Those called before the cart was emptied, or by a customer who has left, don't run,
 * and nobody waits for them.
 */
export async function inTurn(mark: () => void, operate: () => Promise<boolean>): Promise<boolean> {
  if (!queue?.isSameCart()) queue = { isSameCart: watchCart(), turn: new Mutex(), marks: [] };
  const { isSameCart, turn, marks } = queue;
  marks.push(mark);
  mark();
  await turn.acquire();
  try {
    await whenChangesMayRun();
    return isSameCart() && (await operate());
  } finally {
    marks.shift();
    if (isSameCart()) {
      useCartStore.setState(AT_REST);
      for (const markOther of marks) markOther();
    }
    turn.release();
  }
}
