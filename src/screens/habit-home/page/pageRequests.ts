import { isEmptyObject } from 'es-toolkit';

import type { Shape } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';
import { fetchAnswer } from '@/widgets/data';

/** A record without a field counts as none. */
export const filled = <T extends object>(found: T | undefined): T | undefined =>
  isEmptyObject(found) ? undefined : found;

/** The record of a page that the habit home leads to. A failure is logged, and left to the page to show. */
export async function fetchPageRecord<T extends object>(url: string, shape: Shape<T>): Promise<T | undefined> {
  try {
    return filled(shape((await fetchAnswer(url, {})).data));
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}
