import { isPlainObject } from 'es-toolkit';

import { readStoredJson } from './readStoredJson';

/** Empty when nothing, or no record, is stored. */
export async function readStoredRecord(key: string): Promise<Record<string, unknown>> {
  const record = await readStoredJson(key);
  return isPlainObject(record) ? record : {};
}
