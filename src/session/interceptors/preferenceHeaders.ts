import { logError } from '@/core/errors/logError';
import { isHeader } from '@/core/http';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { readStoredRecord } from '@/core/storage/readStoredRecord';

const { USER_PREFERENCES, HEADERS_TO_SEND } = STORAGE_KEYS;

/** The language, unless the back end has named others. */
const USUAL_NAMES = ['tllang'];

/** Those of the customer's choices that the back end wants with every call. */
export async function readPreferenceHeaders(): Promise<Record<string, string>> {
  const [preferences, names = USUAL_NAMES] = await Promise.all([
    readStoredRecord(USER_PREFERENCES),
    readStoredJson(HEADERS_TO_SEND),
  ]);
  if (!Array.isArray(names)) {
    logError(new Error('The stored names of headers are no list.'), { key: HEADERS_TO_SEND });
    return {};
  }
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(preferences)) {
    if (names.includes(name) && isHeader(name, value)) headers[name] = value;
  }
  return headers;
}
