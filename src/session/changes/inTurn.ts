import { Mutex } from 'es-toolkit';

import { watchCustomer } from '../customer';
import type { Changeable } from './changeable';

interface IQueue {
  isTheirs: () => boolean;
  turn: Mutex;
}

const queues = new Map<Changeable, IQueue>();

/**
 * Runs what concerns the same thing one after another, in the order of the calls. `change` does so by itself; this is
 * for a fetch whose late answer would write over a newer change. Undefined when the customer has left meanwhile.
 */
export async function inTurn<T>(what: Changeable, operate: () => Promise<T>): Promise<T | undefined> {
  let queue = queues.get(what);
  if (!queue?.isTheirs()) {
    queue = { isTheirs: watchCustomer(), turn: new Mutex() };
    queues.set(what, queue);
  }
  await queue.turn.acquire();
  try {
    return queue.isTheirs() ? await operate() : undefined;
  } finally {
    queue.turn.release();
  }
}
