import { screen } from '@testing-library/react-native';
import { createStandIn } from '@testing/standIn';

import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';

const KEY = LOCAL_STORAGE_KEYS.API_KEY_CONFIGS;
const STORED = '{"BASE_URL":"https://api.example/moved/"}';

// The app reads them once, when its modules run.
MMKVStorage.set(KEY, STORED);
const { mountApp } = jest.requireActual<typeof import('@testing/mountApp')>('@testing/mountApp');

beforeEach(() => MMKVStorage.set(KEY, STORED));

test('a launch that fails at an address from the back end begins again at that of the build', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/moved/*', kind: 'failing' });
  const app = await mountApp({ standIn, waits: false });
  await app.until(() => expect(app.restarts).toHaveBeenCalledTimes(1));
  expect(MMKVStorage.getString(KEY)).toBeNull();
  expect(screen.queryByText('Refresh')).toBeNull();
});

test('when nobody answers there either, the address stays and the customer is told', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/*', kind: 'failing' });
  const app = await mountApp({ standIn });
  screen.getByText('Refresh');
  expect(app.restarts).not.toHaveBeenCalled();
  expect(MMKVStorage.getString(KEY)).toBe(STORED);
});
