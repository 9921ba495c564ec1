import { act, cleanup, render, screen } from '@testing-library/react-native';
import axios from 'axios';
import { once, pick } from 'es-toolkit';
import { AppState, type AppStateStatus, Linking } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { clearKeyFromMemory, ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { branch } from '@/platform/marketing/branch';
import { createBranchStandIn } from '@/platform/marketing/branch/standIn';
import { resetCustomer } from '@/session/customer';
import { STORAGE_USER_KEY } from '@/session/launch-fetches';

import type { Person } from '../backend/data/people.ts';
import { startApp } from '../BaseApp/launch';
import { BaseApp } from '../BaseApp/launch/BaseApp';
import { queryCache } from '../BaseApp/root/queryCache';
import { createPhone } from './phone';
import { createStandIn, type StandIn } from './standIn';
import { startStoresAnew } from './stores';

interface IOpening {
  /** The link that opens the app; without one its icon does. */
  link?: string;
  /** False to get the app back at once, while its launch still waits. */
  waits?: boolean;
}

interface IMountOptions extends IOpening {
  /** A sample customer who logged in on this phone in an earlier run; else a guest has just installed the app. */
  customer?: Person;
  /** For faults and a configuration that the launch is to meet. */
  standIn?: StandIn;
  /** What the clock says at the start; else the real time. */
  now?: Date;
}

/** All on the test's clock, in milliseconds. */
const STEP = 50;
const PATIENCE = 20_000;
const LONGEST_REQUEST = 60_000;

let standIn: StandIn;
let launchLink: string | null = null;
/** The phone has ended the app: nothing is sent, and no answer arrives. */
let isStopped = false;
const inFlight = new Set<(reason: Error) => void>();
const restarts = jest.fn();
const linkListeners = new Set<(event: { url: string }) => void>();
const stateListeners = new Set<(state: AppStateStatus) => void>();
const { currentState } = AppState;

/** Lets time pass for the app and the back end. */
const pass = (milliseconds: number): Promise<void> => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Lets time pass until the expectations hold. */
async function until(expectations: () => unknown): Promise<void> {
  for (let waited = 0; ; waited += STEP) {
    try {
      await expectations();
      return;
    } catch (error) {
      if (waited >= PATIENCE) throw error;
      await pass(STEP);
    }
  }
}

/** The launch has ended, with a first screen or with a failure. */
const launched = () => until(() => expect(screen.queryAllByTestId('launch-shell').length).toBe(0));

async function askOverLine(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  if (isStopped) throw new TypeError('The app has ended.');
  const { promise, reject } = Promise.withResolvers<never>();
  inFlight.add(reject);
  try {
    return await Promise.race([standIn.fetch(input, init), promise]);
  } finally {
    inFlight.delete(reject);
  }
}

function connectPhone(now = new Date()): void {
  // The stand-in's answers are read as streams, which need these three.
  jest.useFakeTimers({ now, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  globalThis.fetch = askOverLine;
  axios.defaults.adapter = 'fetch';
  axios.defaults.env = { ...axios.defaults.env, fetch: globalThis.fetch };
  globalThis.expo.reloadAppAsync = restarts.mockClear();
  jest.spyOn(Linking, 'getInitialURL').mockImplementation(async () => launchLink);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    linkListeners.add(listener);
    return { remove: () => void linkListeners.delete(listener) };
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((type, listener) => {
    if (type === 'change') stateListeners.add(listener);
    return { remove: () => void stateListeners.delete(listener) };
  });
}

/** What the steps register stays for the whole test file. */
const startOnce = once(() => {
  process.env.EXPO_PUBLIC_KEEP_CONSOLE = 'true';
  startApp();
});

async function storeLogin({ phoneNumber }: Person): Promise<void> {
  const phone = createPhone(standIn);
  await phone.logIn(phoneNumber);
  const { data: user = {} } = await phone.ask('GET', 'user');
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, phone.headers.tljwt);
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_REFRESH_TOKEN, phone.headers.tlrefreshtoken);
  await ProtectedStorageAsync.setItem(ProtectedStorageAsync.keys.USER_DETAILS, user);
  await ProtectedStorageAsync.setItem(STORAGE_USER_KEY, pick(user, ['isLoggedIn', 'repeatUser']));
  standIn.requests.length = 0;
}

async function show({ link, waits = true }: IOpening): Promise<void> {
  launchLink = link ?? null;
  await render(<BaseApp />);
  if (waits) await launched();
}

async function beginRun(opening: IOpening): Promise<void> {
  launchLink = opening.link ?? null;
  Object.assign(
    branch,
    pick(createBranchStandIn(), ['subscribe', 'getLatestReferringParams', 'openLink', 'receiveLink']),
  );
  await startStoresAnew();
  startOnce();
  await show(opening);
}

/** Nothing of it may reach the next one: what is under way comes to its end first. */
async function endRun(): Promise<void> {
  await cleanup();
  linkListeners.clear();
  queryCache.clear();
  await jest.advanceTimersByTimeAsync(LONGEST_REQUEST);
  jest.clearAllTimers();
}

/** Lets nothing out of the app, and nothing into the phone's storage, until the returned function is called. */
function stopApp(): () => void {
  const lost = new Set<string>();
  const note = (key: string) => void lost.add(key);
  const writes = [
    jest.spyOn(MMKVStorage, 'set').mockImplementation(note),
    jest.spyOn(MMKVStorage, 'delete').mockImplementation(note),
  ];
  isStopped = true;
  for (const breakOff of inFlight) breakOff(new TypeError('The app has ended.'));
  return () => {
    isStopped = false;
    for (const write of writes) write.mockRestore();
    for (const key of lost) clearKeyFromMemory(key);
  };
}

const app = {
  pass,
  until,
  launched,
  /** Called when the app asks to be restarted. It runs on until the test calls `relaunch`. */
  restarts,
  /** The names of the open screens, the lowest first. The tabs are "Root". */
  stack: (): string[] => (navigationRef.current?.getRootState()?.routes ?? []).map(({ name }) => name),
  /** The screen or the tab that the customer sees. */
  route: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  /** The phone hands the running app a link. */
  openLink: (url: string): Promise<void> => act(async () => linkListeners.forEach((listener) => listener({ url }))),
  /** The customer leaves the app for another, or comes back to it. */
  turn: (state: 'background' | 'active'): Promise<void> =>
    act(async () => {
      AppState.currentState = state;
      stateListeners.forEach((listener) => listener(state));
    }),
  /** Android has recreated the activity: new views over the old stores. The phone tells the old link, unless given another. */
  async remount(opening: IOpening = {}): Promise<void> {
    await cleanup();
    await show({ link: launchLink ?? undefined, ...opening });
  },
  /** Another run on the same phone, where only the storage is left. */
  async relaunch(opening: IOpening = {}): Promise<void> {
    await endRun();
    await beginRun(opening);
  },
  /** The same after the phone has ended the app at this moment: what waited in it is neither sent nor stored any more. */
  async relaunchAfterKill(opening: IOpening = {}): Promise<void> {
    const moment = Date.now();
    const release = stopApp();
    await endRun();
    release();
    jest.setSystemTime(moment);
    await beginRun(opening);
  },
};

export type MountedApp = typeof app & { standIn: StandIn };

let isMounted = false;

/**
 * The whole app on a phone, against the stand-in, once a test. Time is the test's: it passes with `pass`, `until` and
 * the library's `findBy…`. Stores and storage are new for each test; a module's own variables are not.
 */
export async function mountApp({ customer, standIn: given, now, ...opening }: IMountOptions = {}): Promise<MountedApp> {
  isMounted = true;
  standIn = given ?? createStandIn();
  connectPhone(now);
  if (customer) await storeLogin(customer);
  await beginRun(opening);
  return { ...app, standIn };
}

afterEach(async () => {
  if (!isMounted) return;
  isMounted = false;
  await cleanup();
  await resetCustomer();
  await endRun();
  await ProtectedStorageAsync.clearAll();
  AppState.currentState = currentState;
  jest.useRealTimers();
});
