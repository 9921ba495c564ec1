/*
 * Checks what happens around the question for contacts: which bottom sheet is closed afterwards,
 * and in what form web pages get the result. The sheets' store is the real one, and only the
 * question itself is replaced.
 */
import { GENERIC_BOTTOM_SHEET_TYPES, useGenericBottomSheetStore } from '@/stores/overlays';
import { getUserContacts as askForContacts } from '@/utils/contacts';

import { formattedContacts, getUserContacts } from './contactSync';

// The rest of the module stays real, since the code under test also takes its conversion to digits
// from there. By default the permission is denied.
jest.mock('@/utils/contacts', () => ({
  ...jest.requireActual('@/utils/contacts'),
  getUserContacts: jest.fn(async () => ({ error: 'Permission denied', contacts: null })),
}));

const { APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET, APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET } = GENERIC_BOTTOM_SHEET_TYPES;

// Only the sheet with the offer is closed. Another one that is open at that moment must survive.
test.each([
  [APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET, false],
  [APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET, true],
])('after the question, whatever its answer, the sheet %s stays open: %p', async (type, staysOpen) => {
  const { setBottomSheetEnable } = useGenericBottomSheetStore.getState();
  setBottomSheetEnable({ isEnable: true, data: { type } });
  await getUserContacts();
  expect(useGenericBottomSheetStore.getState().bottomSheetData?.isEnable).toBe(staysOpen);
});

test('web pages get numbers as digits, and always a list', async () => {
  // The denied result holds null, which becomes an empty list.
  expect(await formattedContacts()).toEqual({ error: 'Permission denied', contacts: [] });
  const contact = { id: '1', displayName: 'Arjun' };
  // This answer holds for one call: "+91 900-00 (0)" loses its plus, spaces, hyphen and brackets
  // and becomes "91900000".
  jest
    .mocked(askForContacts)
    .mockResolvedValueOnce({ error: null, contacts: [{ ...contact, phoneNumber: '+91 900-00 (0)' }] });
  expect(await formattedContacts()).toEqual({ error: null, contacts: [{ ...contact, phoneNumber: '91900000' }] });
});
