interface IFile {
  encryptionKey?: string;
  encryptionType?: string;
  values: Map<string, string>;
}
const mockPhone = { isLocked: false, keychain: new Map<string, string>(), files: new Map<string, IFile>() };

jest.mock('expo-secure-store', () => ({
  getItem(name: string) {
    if (mockPhone.isLocked) throw new Error('The keychain is locked.');
    return mockPhone.keychain.get(name) ?? null;
  },
  setItem: (name: string, value: string) => void mockPhone.keychain.set(name, value),
}));

jest.mock('react-native-mmkv', () => ({
  createMMKV({ id, ...encryption }: { id: string; encryptionKey?: string; encryptionType?: string }) {
    const file = mockPhone.files.get(id) ?? { ...encryption, values: new Map<string, string>() };
    if (file.encryptionKey !== encryption.encryptionKey) throw new Error('Wrong key: the file would be lost.');
    mockPhone.files.set(id, file);
    return {
      set: (key: string, text: string) => void file.values.set(key, text),
      getString: (key: string) => file.values.get(key),
    };
  },
}));

function startApp(os: 'ios' | 'web' = 'ios') {
  jest.resetModules();
  jest.replaceProperty(jest.requireActual<typeof import('react-native')>('react-native').Platform, 'OS', os);
  return jest.requireActual<typeof import('./MMKVStorage')>('./MMKVStorage').MMKVStorage;
}

beforeEach(() => {
  mockPhone.isLocked = false;
  mockPhone.keychain.clear();
  mockPhone.files.clear();
});

test('values outlive the run, encrypted with a key of the keychain', () => {
  startApp().set('token', 'abc');
  expect(startApp().getString('token')).toBe('abc');

  const [file] = mockPhone.files.values();
  expect(file).toMatchObject({ encryptionKey: expect.stringMatching(/^[\da-f]{32}$/), encryptionType: 'AES-256' });
  expect([...mockPhone.keychain.values()].join()).toContain(file?.encryptionKey);
});

test('a run that cannot read the key leaves what is stored alone', () => {
  startApp().set('token', 'abc');

  mockPhone.isLocked = true;
  const storage = startApp();
  storage.set('token', 'def');
  expect([storage.isLasting(), storage.getString('token')]).toEqual([false, 'def']);

  mockPhone.isLocked = false;
  expect(startApp().getString('token')).toBe('abc');
});

test('a phone restored without its keychain starts a new store beside the unreadable one', () => {
  startApp().set('token', 'abc');
  mockPhone.keychain.clear();

  startApp().set('token', 'def');
  expect(startApp().getString('token')).toBe('def');
  expect([...mockPhone.files.values()].map(({ values }) => values.get('token'))).toEqual(['abc', 'def']);
});

test('a browser has neither keychain nor key', () => {
  mockPhone.isLocked = true;
  startApp('web').set('token', 'abc');
  expect(startApp('web').getString('token')).toBe('abc');
});
