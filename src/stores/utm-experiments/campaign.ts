import { isNil, omitBy, pickBy } from 'es-toolkit';

import { getQueryStringFromObject } from '@/session/launch-attribution';

/** Of how the app was opened, the parameters that name the campaign. */
export const getFirstTouchUTMExperiments = (payload: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  pickBy(payload, (value, name) => name.startsWith('utm_') && !isNil(value) && value !== '');

/** A query text of all entries that have a value. */
export const objectToQueryString = (record: Readonly<Record<string, unknown>>): string =>
  getQueryStringFromObject(omitBy(record, isNil));
