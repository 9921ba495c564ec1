import { noop } from 'es-toolkit';

let standstill: Promise<unknown> = Promise.resolve();
let holds = 0;

/** Lets changes wait that could alter what is being ordered at this moment. */
export function holdChanges(until: Promise<unknown>): void {
  const earlier = standstill;
  holds += 1;
  const release = () => void (holds -= 1);
  standstill = until
    .catch(noop)
    .then(release)
    .then(() => earlier);
}

export const areChangesHeld = (): boolean => holds > 0;
export const whenChangesMayRun = (): Promise<unknown> => standstill;
