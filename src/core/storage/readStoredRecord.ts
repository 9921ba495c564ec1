import { isPlainObject } from 'es-toolkit';

import { parseStoredJson } from './parseStoredJson';
import { ProtectedStorageAsync } from './ProtectedStorageAsync';

/** Empty when nothing, or no record, is stored. */
export async function readStoredRecord(key: string): Promise<Record<string, unknown>> {
  const record = parseStoredJson(key, await ProtectedStorageAsync.getItem(key));
  return isPlainObject(record) ? record : {};
}
