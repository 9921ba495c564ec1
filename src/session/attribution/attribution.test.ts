/*
 * Checks both places that keep campaign data: the single parameters of `utmTracking`, which lapse,
 * and the user attributes, which outlive a run. The first part uses fake timers, since the lapse
 * is measured with `Date.now()`. The second imitates a restart by resetting the store in memory
 * while AsyncStorage keeps its text.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { startUserAttributes, useUserAttributesStore, utmTracking } from '.';
import { resetCustomer } from '../customer';

const HALF_AN_HOUR = 30 * 60 * 1000;

describe('campaign parameters', () => {
  const { handleUtmParam, getUtmPram } = utmTracking;

  beforeEach(async () => {
    jest.useFakeTimers();
    await ProtectedStorageAsync.clearAll();
  });
  afterEach(() => jest.useRealTimers());

  test('the newest and the one before it, each for its own time', async () => {
    await handleUtmParam('utm_source', 'a');
    expect(await getUtmPram('utm_source')).toEqual({ value: 'a', lastValue: undefined });

    jest.advanceTimersByTime(1000);
    // The second "b" must not push the first into the place of the previous value, and the empty
    // text must not erase anything.
    for (const value of ['b', 'b', '']) await handleUtmParam('utm_source', value, 2 * HALF_AN_HOUR);
    // "a" was stored again as the previous value when "b" came, with a fresh half hour from then.
    // It is valid up to the last millisecond and lapses on the next, while "b" has a whole hour.
    jest.advanceTimersByTime(HALF_AN_HOUR - 1);
    expect(await getUtmPram('utm_source')).toEqual({ value: 'b', lastValue: 'a' });
    jest.advanceTimersByTime(1);
    expect(await getUtmPram('utm_source')).toEqual({ value: 'b', lastValue: undefined });
  });

  test('a text that was stored otherwise is none', async () => {
    await ProtectedStorageAsync.setItem('utm_source', 'mail');
    expect(await getUtmPram('utm_source')).toEqual({});
  });
});

describe('user attributes', () => {
  const KEY = 'deep_link_params';
  const store = () => useUserAttributesStore.getState();
  // The start values have `_hasHydrated` false, so the storage skips writing them and the stored
  // text survives the reset.
  const endRun = () => useUserAttributesStore.setState(useUserAttributesStore.getInitialState());
  const KEPT = { utmSource: 'mail', params: { utm_source: 'mail' }, fcmToken: 'token', deviceInfo: { model: 'Pixel' } };

  beforeEach(async () => {
    endRun();
    await AsyncStorage.clear();
  });

  test('outlive a run', async () => {
    // Must come before the setters: until the restore is through, nothing they set is stored.
    await startUserAttributes();
    store().setUtmSource(KEPT.utmSource);
    store().setParams(KEPT.params);
    store().setFcmToken(KEPT.fcmToken);
    store().setDeviceInfo(KEPT.deviceInfo);
    store().setIsParamSynced(true);
    endRun();
    expect(store()).toMatchObject({ utmSource: '', _hasHydrated: false });

    await startUserAttributes();
    expect(store()).toMatchObject({ ...KEPT, isParamSynced: true, _hasHydrated: true });
  });

  test('have to be sent again for the next customer', async () => {
    await startUserAttributes();
    store().setIsParamSynced(true);
    await resetCustomer();
    expect(store().isParamSynced).toBe(false);
  });

  // Nothing stored, a text that can't be parsed, and a `state` that is no object: each restores
  // nothing, yet `_hasHydrated` still turns true.
  test.each([null, 'no JSON', '{"state":5}'])('no stored text holds up the launch: %j', async (text) => {
    if (text) await AsyncStorage.setItem(KEY, text);
    await startUserAttributes();
    expect(store()).toMatchObject({ utmSource: '', _hasHydrated: true });
  });

  test('nor does a store that fails', async () => {
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('The disk is busy.'));
    await startUserAttributes();
    expect(store()._hasHydrated).toBe(true);
  });

  test('that come too late change nothing', async () => {
    await AsyncStorage.setItem(KEY, JSON.stringify({ state: KEPT, version: 0 }));
    // Not awaited, so that the launch can give up while the text is still being read. `merge` then
    // finds `_hasHydrated` true and drops what was stored, which leaves `params` empty.
    const restored = startUserAttributes();
    // As the launch does when it has waited long enough.
    store().setHasHydrated(true);
    store().setUtmSource('new');
    await restored;
    expect(store()).toMatchObject({ utmSource: 'new', params: {} });
  });
});
