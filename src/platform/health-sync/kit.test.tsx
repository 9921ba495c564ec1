/*
 * Runs the Rook binding over a fake native half, whose state the shared phone object holds: who is
 * connected, whether it listens, what was called and how long an answer takes. The binding takes
 * its kit once for the whole module, so the tests depend on their order: the first one alone meets
 * a kit that isn't ready. The later ones set their starting point through start, which also
 * empties the list of calls.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

import { healthService, HealthSyncGate, useHealthSetup } from './index.ios.rook';

/** An iPhone with the native half of the kit. */
const phone = { connected: '', isListening: false, calls: [] as string[], delay: Promise.resolve(), slow: '' };

/**
 * Notes the call at once but acts only after the delay, so a hanging call is listed long before it
 * has any effect. Where slow names a method, that one alone waits.
 */
const heard =
  <Answer,>(name: string, act: (word: string) => Answer) =>
  async (word: string) => {
    phone.calls.push(name);
    if (!phone.slow || phone.slow === name) await phone.delay;
    return act(word);
  };

Object.assign(NativeModules, {
  RookSdk: { initRook: async () => true },
  RookConfigurationModule: {
    async getUserID() {
      if (!phone.connected) throw new Error('emptyUserId');
      return phone.connected;
    },
    updateUserID: heard('connect', (id) => Boolean((phone.connected = id))),
    clearUserID: heard('leave', () => !(phone.connected = '')),
  },
  RookBackgroundModule: {
    enableBackGroundUpdates: heard('listen', () => (phone.isListening = true)),
    disableBackGroundUpdates: heard('rest', () => !(phone.isListening = false)),
  },
  RookPermissionsModule: { requestPermissions: heard('ask', () => true) },
  RookSyncModule: { getTodaySteps: async () => 4312 },
});

/**
 * Someone connected is also stored as the customer who is meant, or the opening would disconnect
 * them again. An empty id leaves the stored customer as it was.
 */
async function start(connected: string) {
  Object.assign(phone, { connected, isListening: false });
  if (connected) await AsyncStorage.setItem('health_customer', connected);
  await open();
}

async function open() {
  await render(
    <HealthSyncGate settings={{}} standInAddress="">
      {null}
    </HealthSyncGate>,
  );
  // Waits in line behind what the opening has queued by then, so that those calls don't mix with
  // the ones a test counts.
  await healthService.connectedId();
  phone.calls = [];
}

afterEach(() => jest.useRealTimers());

// The disconnect waits in line for the kit. Meanwhile start stores "me" as meant again, so only
// the waiting disconnect can clear the phone.
test('a customer who leaves before the kit is ready is disconnected, and nothing more is sent for them', async () => {
  phone.connected = 'me';
  const leaving = healthService.disconnect();
  await start('me');
  await leaving;
  expect(phone).toMatchObject({ connected: '', isListening: false });
  expect(useHealthSetup.getState()).toMatchObject({ isConfigured: true, canRead: true });
});

// Leaving rests the background sync first, and clears an id only if there is one. So "" costs a
// rest, "other" a rest and a leave, and "me" neither.
test.each([
  ['', ['rest', 'connect']],
  ['me', ['connect']],
  ['other', ['rest', 'leave', 'connect']],
])('with "%s" connected, connecting takes %j', async (connected, calls) => {
  await start(connected);
  await healthService.connect('me');
  expect([phone.connected, phone.calls]).toEqual(['me', calls]);
});

test('the background sync of whoever is connected goes on after a start', async () => {
  await start('me');
  expect(phone.isListening).toBe(true);
});

// The stored customer is gone although the kit failed. The next opening finds "me" connected but
// no longer meant, and disconnects them by itself.
test("a customer who has left is not served again by a kit that couldn't be told", async () => {
  await start('me');
  phone.delay = Promise.reject(new Error('Offline'));
  await expect(healthService.disconnect()).rejects.toThrow('Offline');
  phone.delay = Promise.resolve();
  await open();
  expect(phone).toMatchObject({ connected: '', isListening: false });
});

// The phone answers after 60 seconds, the kit's limit is 20. The connect is given up at 20, which
// frees the turn for the steps, while the permission request runs outside both the limit and the
// queue.
test('the customer may take their time with the permissions, the kit may not with the rest', async () => {
  await start('');
  jest.useFakeTimers();
  phone.delay = new Promise((resolve) => setTimeout(resolve, 60_000));
  const agreed = healthService.requestPermissions('steps');
  const connected = healthService.connect('me').catch(() => 'given up');
  const steps = healthService.syncTodaySteps();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.all([agreed, connected, steps])).toEqual([true, 'given up', 4312]);
});

// Giving up a turn doesn't stop its function: it runs on when the phone answers at 60 seconds,
// long after the customer left at 5. Held at "rest", it then finds nobody meant and never
// connects. Held at "connect", the id does land, and is cleared right after.
test.each(['rest', 'connect'])(
  'a connection that hangs at "%s" never lands for a customer who has left',
  async (slow) => {
    await start('');
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    Object.assign(phone, { slow, delay: new Promise((resolve) => setTimeout(resolve, 60_000)) });
    healthService.connect('me').catch(jest.fn());
    await jest.advanceTimersByTimeAsync(5000);
    healthService.disconnect().catch(jest.fn());
    await jest.advanceTimersByTimeAsync(60_000);
    expect(phone.connected).toBe('');
  },
);
