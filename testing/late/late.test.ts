import { play } from './play';
import { addresses } from './worlds/addresses';
import { appointments } from './worlds/appointments';
import { order } from './worlds/order';
import { tasks } from './worlds/tasks';
import { wallet } from './worlds/wallet';

// The phone's own keeps its schedule out of reach.
jest.mock('@/platform/notifications', () => jest.requireActual('@/platform/notifications/reminders.web'));
// Which brand's app runs.
jest.mock('@/platform/device', () => {
  const { LATE_BRAND } = process.env as Record<string, string | undefined>;
  const { bundleIdFor } = jest.requireActual<typeof import('@/platform/device/bundleId')>('@/platform/device/bundleId');
  return {
    ...jest.requireActual<object>('@/platform/device'),
    getBundleId: () => bundleIdFor(LATE_BRAND, 'PRODUCTION'),
  };
});

jest.mock('@/core/toast/toastHosts', () => {
  const hosts = jest.requireActual<typeof import('@/core/toast/toastHosts')>('@/core/toast/toastHosts');
  const { listeningTo } = jest.requireActual<typeof import('./saidToasts')>('./saidToasts');
  return { ...hosts, mountToastHost: listeningTo(hosts.mountToastHost) };
});

const WORLDS = { order, addresses, appointments, tasks, wallet };

/** Set by `npm run late`, as is LATE_BRAND. `npm test` plays two of each world: they buy, book, move and hand the phone on. */
const { LATE_WORLD, LATE_SEED = '7', LATE_RUNS = '2' } = process.env as Record<string, string | undefined>;

const seeds = Array.from({ length: Number(LATE_RUNS) }, (_, index) => Number(LATE_SEED) + index);
const runs = Object.entries(WORLDS)
  .filter(([name]) => name === (LATE_WORLD ?? name))
  .flatMap(([name, world]) => seeds.map((seed) => ({ name, world, seed })));

let log: string[] = [];
let isClean = true;

test.each(runs)('$name $seed', async ({ name, world, seed }) => {
  log = [];
  isClean = false;
  const finds = await play(name, world, seed, log);
  isClean = finds.length === 0;
  expect(finds).toEqual([]);
});

// Also of a run that has thrown, or never ended.
afterEach(() => {
  if (!isClean) throw new Error(log.join('\n'));
});
