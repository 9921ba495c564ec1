import type { Sight } from './look.ts';

const CRASH_TITLE = 'Oops, something went wrong';
/** The back end has nothing to tell there yet, or is asked again only after half a minute. */
const MAY_WAIT_ON: readonly unknown[] = ['WeeklyProgress', 'SOPatientConsultationPaymentSummary'];
const SLIP = /undefined|NaN|\bnull\b|\[object Object\]|Invalid Date/;

/** What must never be seen, not even for a moment. */
export function findBlemish({ texts }: Pick<Sight, 'texts'>): string | undefined {
  if (texts.includes(CRASH_TITLE) && texts.includes('Refresh App')) return 'The crash screen';
  const slip = texts.find((text) => SLIP.test(text));
  return slip && `The screen says "${slip.slice(0, 100)}"`;
}

/** What may be seen only while the app waits for something. */
export function findWait({ route, controls, hasSkeleton }: Sight): string | undefined {
  if (MAY_WAIT_ON.includes(route)) return undefined;
  if (hasSkeleton) return 'A skeleton';
  return controls.length === 0 ? 'Nothing to press' : undefined;
}
