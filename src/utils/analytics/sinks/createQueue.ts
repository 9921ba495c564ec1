import { noop } from 'es-toolkit';

/** Runs what it is given in the order of the calls, each once the one before is over. Failures reach nobody. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return (work: () => unknown): Promise<unknown> => (last = last.then(work).catch(noop));
}
