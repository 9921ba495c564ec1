import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { type IPhoneContact, readContacts } from '@/platform/contacts';

import { startContactSync } from './startContactSync';

jest.mock('@/platform/contacts', () => ({
  getContactsPermission: async () => 'granted',
  requestContactsPermission: async () => 'granted',
  readContacts: jest.fn(),
}));

test.each([
  ['compared', undefined, ['Root', 'ContactSync']],
  ['left alone once the customer has gone on to another page', 'Search', ['Root', 'Search']],
])('a phone book that takes its time to be read is %s', async (_, next, stack) => {
  const phoneBook = Promise.withResolvers<IPhoneContact[]>();
  jest.mocked(readContacts).mockReturnValue(phoneBook.promise);
  const app = await mountApp();
  await act(async () => void startContactSync({}));
  if (next) await openScreen(next);
  await act(async () => phoneBook.resolve([]));
  expect(app.stack()).toEqual(stack);
});
