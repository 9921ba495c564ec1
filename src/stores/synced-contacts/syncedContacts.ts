import { converted, flag, list, number, orElse, record, type Shaped, text } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { whenCustomerLeaves } from '@/session/customer';

const CONTACTS = 'SYNCED_CONTACTS';
const COUNT = 'TOTAL_NUMBER_OF_CONTACTS';

const contact = record({
  id: orElse(text, ''),
  displayName: orElse(text, ''),
  phoneNumber: orElse(text, ''),
  /** A short text, such as "Customer since 2023". */
  customerSince: orElse(text, ''),
  exists: flag,
});

/** Somebody in the customer's phone book who is a customer, too. */
const matchedContact = converted(contact, (found) => (found.exists ? found : undefined));
export type IMatchedContact = Shaped<typeof matchedContact>;

/** Those of the back end's answer who are customers. */
export const syncedContacts = record({ contacts: orElse(list(matchedContact), []), numberOfContacts: number });
export type ISyncedContacts = Shaped<typeof syncedContacts>;

export const syncedContactsOf = (answer: unknown): ISyncedContacts => syncedContacts(answer) ?? { contacts: [] };

/** Keeps them for later visits. A count that the answer lacked leaves the one before. */
export async function storeSyncedContacts({ contacts, numberOfContacts }: ISyncedContacts): Promise<void> {
  // As a text: storage refuses an empty list, and the contacts of an earlier answer would stay.
  await ProtectedStorageAsync.setItem(CONTACTS, JSON.stringify(contacts));
  if (numberOfContacts !== undefined) await ProtectedStorageAsync.setItem(COUNT, String(numberOfContacts));
}

/** Nothing when there is none to show, so that the back end has to be asked. */
export async function readSyncedContacts(): Promise<ISyncedContacts | undefined> {
  const [contacts, numberOfContacts] = await Promise.all([CONTACTS, COUNT].map(readStoredJson));
  const stored = syncedContactsOf({ contacts, numberOfContacts });
  return stored.contacts.length > 0 && stored.numberOfContacts !== 0 ? stored : undefined;
}

export const removeContactSyncData = (): Promise<unknown> =>
  Promise.all([CONTACTS, COUNT].map((key) => ProtectedStorageAsync.removeItem(key)));

/** Called at start: whom a customer knows is nothing for the next one. */
export const startSyncedContacts = (): void => void whenCustomerLeaves(removeContactSyncData);
