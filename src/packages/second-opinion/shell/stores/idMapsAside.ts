import { mergeWith } from 'es-toolkit';

import { filledText, flag, table } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';

/** Flags by id. An id that is missing is off. */
export type IdMap = Readonly<Record<string, boolean>>;

const idMap = table(flag);
const readIdMap = async (key: string): Promise<IdMap> => idMap(await readStoredRecord(key)) ?? {};

/** What is on in either is on. */
const joined = (one: IdMap, other: IdMap): IdMap => mergeWith({ ...one }, other, (a, b) => a || b);

const asideKey = (key: string, customerId: string) => `${key}:${customerId}`;

/** A customer leaves. Whoever is next would read which health questions they have kept. */
export async function layAside(key: string): Promise<void> {
  // Read and gone before the first wait: the next one's screens load it meanwhile.
  const reads = Promise.all([readStoredRecord(ProtectedStorageAsync.keys.USER_DETAILS), readIdMap(key)]);
  void ProtectedStorageAsync.removeItem(key);
  const [user, map] = await reads;
  const customerId = filledText(user.id);
  if (!customerId) return;
  const aside = asideKey(key, customerId);
  await ProtectedStorageAsync.setItem(aside, joined(await readIdMap(aside), map));
}

/** The map as it is stored, with what this customer has left here. */
export async function takeBack(key: string, customerId: string): Promise<IdMap> {
  const aside = asideKey(key, customerId);
  const map = joined(await readIdMap(aside), await readIdMap(key));
  await ProtectedStorageAsync.setItem(key, map);
  await ProtectedStorageAsync.removeItem(aside);
  return map;
}
