import { parseStoredJson } from './parseStoredJson';
import { ProtectedStorageAsync } from './ProtectedStorageAsync';

/** Nothing when nothing, or no JSON, is stored. */
export const readStoredJson = async (key: string): Promise<unknown> =>
  parseStoredJson(key, await ProtectedStorageAsync.getItem(key));
