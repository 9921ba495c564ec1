import { screen } from '@testing-library/react-native';
import { createStandIn } from '@testing/standIn';

import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';

const KEY = LOCAL_STORAGE_KEYS.API_KEY_CONFIGS;
const STORED = '{"BASE_URL":"https://moved.example/portal/"}';

// The app reads them once, when its modules run.
MMKVStorage.set(KEY, STORED);
const { mountApp } = jest.requireActual<typeof import('@testing/mountApp')>('@testing/mountApp');
const { BUILT_IN_CONFIG } = jest.requireActual<typeof import('@/config/brand')>('@/config/brand');

const MOVED = 'https://moved.example/';
const OF_THE_BUILD = BUILT_IN_CONFIG.BASE_URL;
const fails = async () => new Response(null, { status: 503 });
const isGone = async () => Promise.reject(new TypeError('Network request failed'));

/** Other addresses, such as the fallback host's, answer. */
function standInWhere(faults: Readonly<Record<string, () => Promise<Response>>>) {
  const standIn = createStandIn();
  const { fetch } = standIn;
  standIn.fetch = (input, init) => {
    const { url } = new Request(input);
    const fault = Object.keys(faults).find((address) => url.startsWith(address));
    return fault ? faults[fault]!() : fetch(input, init);
  };
  return standIn;
}

beforeEach(() => MMKVStorage.set(KEY, STORED));

test.each([
  ['fails', fails],
  ['is gone', isGone],
])('a launch begins again at the address of the build when that from the back end %s', async (_, fault) => {
  const app = await mountApp({ standIn: standInWhere({ [MOVED]: fault }), waits: false });
  await app.until(() => expect(app.restarts).toHaveBeenCalledTimes(1));
  expect(MMKVStorage.getString(KEY)).toBeNull();
  expect(screen.queryByText('Refresh')).toBeNull();
  expect(app.stack()).toEqual([]);
});

test.each([
  ['fails', fails, 'Refresh'],
  ['is gone', isGone, 'Home'],
])('when that of the build %s too, the address stays', async (_, fault, shown) => {
  const app = await mountApp({ standIn: standInWhere({ [MOVED]: fault, [OF_THE_BUILD]: fault }) });
  await screen.findAllByText(shown);
  expect(app.restarts).not.toHaveBeenCalled();
  expect(MMKVStorage.getString(KEY)).toBe(STORED);
});
