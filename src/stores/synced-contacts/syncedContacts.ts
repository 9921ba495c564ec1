import { isPlainObject } from 'es-toolkit';

import { parseStoredJson } from '@/core/storage/parseStoredJson';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { numberOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { whenCustomerLeaves } from '@/session/customer';

const CONTACTS = 'SYNCED_CONTACTS';
const COUNT = 'TOTAL_NUMBER_OF_CONTACTS';

/** Somebody in the customer's phone book who is a customer, too. */
export interface IMatchedContact {
  id: string;
  displayName: string;
  phoneNumber: string;
  /** A short text, such as "Customer since 2023". */
  customerSince: string;
  exists: true;
}

export interface ISyncedContacts {
  contacts: readonly IMatchedContact[];
  numberOfContacts?: number;
}

type Fields = Readonly<Record<string, unknown>>;

const matchesOf = (contacts: readonly Fields[]): IMatchedContact[] =>
  recordsOf(contacts)
    .filter(({ exists }) => exists === true)
    .map(({ id, displayName, phoneNumber, customerSince }) => ({
      id: textOf(id),
      displayName: textOf(displayName),
      phoneNumber: textOf(phoneNumber),
      customerSince: textOf(customerSince),
      exists: true,
    }));

/** Those of the back end's answer who are customers. */
export const syncedContactsOf = (answer: unknown): ISyncedContacts =>
  isPlainObject(answer)
    ? { contacts: matchesOf(answer.contacts), numberOfContacts: numberOf(answer.numberOfContacts) }
    : { contacts: [] };

/** Keeps them for later visits. A count that the answer lacked leaves the one before. */
export async function storeSyncedContacts({ contacts, numberOfContacts }: ISyncedContacts): Promise<void> {
  // As a text: storage refuses an empty list, and the contacts of an earlier answer would stay.
  await ProtectedStorageAsync.setItem(CONTACTS, JSON.stringify(contacts));
  if (numberOfContacts !== undefined) await ProtectedStorageAsync.setItem(COUNT, String(numberOfContacts));
}

/** Nothing when there is none to show, so that the back end has to be asked. */
export async function readSyncedContacts(): Promise<ISyncedContacts | undefined> {
  const [contacts, numberOfContacts] = await Promise.all(
    [CONTACTS, COUNT].map(async (key) => parseStoredJson(key, await ProtectedStorageAsync.getItem(key))),
  );
  const stored = syncedContactsOf({ contacts, numberOfContacts });
  return stored.contacts.length > 0 && stored.numberOfContacts !== 0 ? stored : undefined;
}

const removeContactSyncData = (): Promise<unknown> =>
  Promise.all([CONTACTS, COUNT].map((key) => ProtectedStorageAsync.removeItem(key)));

/** Called at start: whom a customer knows is nothing for the next one. */
export const startSyncedContacts = (): void => void whenCustomerLeaves(removeContactSyncData);
