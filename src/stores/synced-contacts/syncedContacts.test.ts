import { resetCustomer } from '@/session/customer';

import { readSyncedContacts, startSyncedContacts, storeSyncedContacts, syncedContactsOf } from '.';

const farah = { id: '2', displayName: 'Farah', phoneNumber: '98', customerSince: 'Since 2021', exists: true };

test.each<[string, unknown, object]>([
  [
    'only customers count',
    { contacts: [farah, { ...farah, exists: false }, { ...farah, exists: 'yes' }, null] },
    { contacts: [farah] },
  ],
  [
    'fields of another kind are empty',
    { contacts: [{ id: 7, displayName: {}, exists: true }], numberOfContacts: 'many' },
    { contacts: [{ id: '7', displayName: '', phoneNumber: '', customerSince: '', exists: true }] },
  ],
  ['no record', 'later', { contacts: [] }],
])('of an answer: %s', (_, answer, contacts) => {
  expect(syncedContactsOf(answer)).toEqual(contacts);
});

const sync = (answer: object) => storeSyncedContacts(syncedContactsOf(answer));

test('each sync takes the place of the one before, also one that found nobody', async () => {
  await sync({ contacts: [farah], numberOfContacts: 1 });
  expect(await readSyncedContacts()).toEqual({ contacts: [farah], numberOfContacts: 1 });
  // An answer without a count leaves the last one.
  await sync({ contacts: [farah, farah] });
  expect(await readSyncedContacts()).toEqual({ contacts: [farah, farah], numberOfContacts: 1 });
  await sync({ contacts: [] });
  expect(await readSyncedContacts()).toBeUndefined();
  await sync({ contacts: [farah], numberOfContacts: 0 });
  expect(await readSyncedContacts()).toBeUndefined();
});

test('the next customer does not see them', async () => {
  startSyncedContacts();
  await sync({ contacts: [farah], numberOfContacts: 1 });
  await resetCustomer();
  expect(await readSyncedContacts()).toBeUndefined();
});
