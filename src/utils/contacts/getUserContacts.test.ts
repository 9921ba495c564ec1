import { takeEvents } from '@testing/events';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { Platform } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { getUserContacts } from '.';

const mockPhoneBook = jest.fn();
jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: () => mockPhoneBook() },
  ContactField: {},
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));

const PHONE_BOOK = [
  { id: '1', fullName: 'Arjun Menon', givenName: 'Arjun', phones: [{ number: '+91 90000' }, { number: '7' }] },
  { id: '2', fullName: '', givenName: 'Priya', phones: [{ number: '98' }] },
  { id: '3', fullName: 'Landlord', phones: [] },
  { id: '4', fullName: 'Baker', phones: [{ number: null }] },
];
const FOUND = {
  error: null,
  contacts: [
    { id: '1', displayName: 'Arjun Menon', phoneNumber: '+91 90000' },
    { id: '2', displayName: 'Priya', phoneNumber: '98' },
  ],
};
const REFUSED = { error: 'Permission denied', contacts: null };
const REFUSED_BEFORE = { res: 'never_ask_again' };

const answer = (status: string, canAskAgain = true) => ({ status, canAskAgain }) as never;
const reported = async () => (await takeEvents()).map(([, data]) => data);

beforeEach(async () => {
  jest.clearAllMocks();
  await ProtectedStorageAsync.clearAll();
  mockPhoneBook.mockResolvedValue(PHONE_BOOK);
});
afterEach(() => jest.useRealTimers());

test('Android answers each request, and a refusal for good is an error only once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const ask = (...given: Parameters<typeof answer>) => {
    jest.mocked(requestPermissionsAsync).mockResolvedValueOnce(answer(...given));
    return getUserContacts('Cart');
  };
  expect(await ask('denied')).toEqual(REFUSED);
  expect(await ask('denied', false)).toEqual(REFUSED);
  expect(await ask('denied', false)).toEqual(REFUSED_BEFORE);
  expect(await ask('granted')).toEqual(FOUND);
  expect(await ask('denied', false)).toEqual(REFUSED);
  expect(await reported()).toEqual(
    ['denied', 'never_ask_again', 'never_ask_again', 'allowed', 'never_ask_again'].map((action) => ({
      action,
      source: 'Cart',
    })),
  );
});

test('an iPhone asks once, and from then on tells what was said', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(getPermissionsAsync).mockResolvedValueOnce(answer('undetermined'));
  jest.mocked(requestPermissionsAsync).mockResolvedValueOnce(answer('denied', false));
  expect(await getUserContacts()).toEqual(REFUSED);

  jest.mocked(getPermissionsAsync).mockResolvedValueOnce(answer('denied', false));
  expect(await getUserContacts()).toEqual(REFUSED_BEFORE);
  jest.mocked(getPermissionsAsync).mockResolvedValueOnce(answer('granted'));
  expect(await getUserContacts()).toEqual(FOUND);
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(1);
  expect(await reported()).toEqual(['undetermined', 'denied', 'allowed'].map((action) => ({ action, source: 'Home' })));
});

test('a phone book that cannot be read is an error, and logged', async () => {
  jest.mocked(getPermissionsAsync).mockResolvedValueOnce(answer('granted'));
  mockPhoneBook.mockRejectedValueOnce(new Error('Locked'));
  expect(await getUserContacts()).toEqual({ error: 'Locked', contacts: null });
  expect(crashReporter.reports().at(-1)).toMatchObject({ message: 'Locked', context: { context: 'getUserContacts' } });
});

test('a phone that never answers leaves the customer free to ask again', async () => {
  jest.useFakeTimers();
  const silence = new Promise<never>(() => undefined);
  jest.mocked(getPermissionsAsync).mockReturnValueOnce(silence).mockResolvedValueOnce(answer('granted'));
  mockPhoneBook.mockReturnValueOnce(silence);
  const answers = Promise.all([getUserContacts(), getUserContacts()]);
  await jest.advanceTimersByTimeAsync(20_000);
  const failure = { error: expect.any(String), contacts: null };
  expect(await answers).toEqual([failure, failure]);
});
