import { Mutex } from 'es-toolkit';

import { watchCustomer } from '@/session/customer';

import { AT_REST, useCartStore } from './useCartStore';

interface IQueue {
  isTheirs: () => boolean;
  turn: Mutex;
  /** What shows, in the store, each operation that has been called and hasn't ended. */
  marks: (() => void)[];
}

let queue: IQueue | undefined;

/**
 * Runs the cart's operations one after another, in the order of their calls: each finds the cart, and a guest's cart
 * id, as the one before left them. Those of a customer who has left meanwhile don't run, and nobody waits for them.
 */
export async function inTurn(mark: () => void, operate: () => Promise<boolean>): Promise<boolean> {
  if (!queue?.isTheirs()) queue = { isTheirs: watchCustomer(), turn: new Mutex(), marks: [] };
  const { isTheirs, turn, marks } = queue;
  marks.push(mark);
  mark();
  await turn.acquire();
  try {
    return isTheirs() && (await operate());
  } finally {
    marks.shift();
    if (isTheirs()) {
      useCartStore.setState(AT_REST);
      for (const markOther of marks) markOther();
    }
    turn.release();
  }
}
