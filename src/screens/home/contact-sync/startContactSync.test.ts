import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { CONSTANTS } from '@/config/texts';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { getContactsPermission, type IPhoneContact, readContacts } from '@/platform/contacts';
import { useGenericBottomSheetStore } from '@/stores/overlays';

import { startContactSync } from './startContactSync';

jest.mock('@/platform/contacts', () => ({
  getContactsPermission: jest.fn(async () => 'granted'),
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
  await act(async () => void startContactSync({}, { texts: CONSTANTS }));
  if (next) await openScreen(next);
  await act(async () => phoneBook.resolve([]));
  expect(app.stack()).toEqual(stack);
});

test('who has refused for good reads, in the back end’s words, where to allow it', async () => {
  jest.mocked(getContactsPermission).mockResolvedValue('denied');
  await ProtectedStorageAsync.setItem('USER_CONTACT_PERMISSION', '1');
  const app = await mountApp();
  const cta = { label: 'Find my contacts', actions: [{ action: 'SYNC_CONTACTS' }] };
  const data = { type: 'APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET', data: { infoCards: [{ cta }] } };
  await act(async () => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data }));
  await fireEvent.press(screen.getByText('Find my contacts'));
  await app.until(() => screen.getByText(/contacts trust Zorvan$/));
  expect(screen.getByText('Go To Settings')).toBeVisible();
});
