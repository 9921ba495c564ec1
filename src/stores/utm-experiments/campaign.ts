import { isNil, pickBy } from 'es-toolkit';

/** Of how the app was opened, the parameters that name the campaign. */
export const getFirstTouchUTMExperiments = (payload: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  pickBy(payload, (value, name) => name.startsWith('utm_') && !isNil(value) && value !== '');

/** A query text of all entries that have a value. */
export function objectToQueryString(record: Readonly<Record<string, unknown>>): string {
  return Object.entries(record)
    .filter(([, value]) => !isNil(value))
    .map((entry) => entry.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');
}
