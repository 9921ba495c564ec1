import { noop } from 'es-toolkit';

let standstill: Promise<unknown> = Promise.resolve();

/** Lets changes wait that could alter what is being ordered at this moment. */
export function holdChanges(until: Promise<unknown>): void {
  const earlier = standstill;
  standstill = until.catch(noop).then(() => earlier);
}

export const whenChangesMayRun = (): Promise<unknown> => standstill;
