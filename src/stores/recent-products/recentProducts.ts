import { Mutex } from 'es-toolkit';

import { list, text } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { whenCustomerLeaves } from '@/session/customer';

const KEY = 'RECENT_PDP';
const MOST_KEPT = 8;

const urlKeys = list(text);
const turns = new Mutex();

/** A change reads the list before it writes; two at once would lose one. */
async function inTurn(change: () => Promise<unknown>): Promise<void> {
  await turns.acquire();
  await change().finally(() => turns.release());
}

/** The keys of the products that the customer opened last, the oldest first. */
export const getRecentPdpItemsInQueue = async (): Promise<readonly string[]> =>
  urlKeys(await readStoredJson(KEY)) ?? [];

export const getRecentPdpItemsAsString = async (): Promise<string> => (await getRecentPdpItemsInQueue()).join(',');

/** Never rejects: the storage logs its own failures. */
export const addToProductQueue = (urlKey: string): Promise<void> =>
  inTurn(async () => {
    const others = (await getRecentPdpItemsInQueue()).filter((key) => key !== urlKey);
    await ProtectedStorageAsync.setItem(KEY, [...others, urlKey].slice(-MOST_KEPT));
  });

export const startRecentProducts = (): void =>
  void whenCustomerLeaves(() => inTurn(() => ProtectedStorageAsync.removeItem(KEY)));
