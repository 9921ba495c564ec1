/*
 * Drives the react-native-branch binding with a mocked kit, whose events the tests emit by hand.
 * The binding keeps its listeners, the opening and the latest parameters in module variables, so
 * start loads it afresh each time.
 */
import type { IBranch } from './types';

const CLICKED = { '+clicked_branch_link': true, '~referring_link': 'https://brand.example.link/shop', shop: 'true' };
const OPENED_BY_LINK = { error: null, params: CLICKED, uri: 'https://brand.example.link/shop' };
const RESUMED = { error: null, params: { '+clicked_branch_link': false, '+is_first_session': false }, uri: null };

const settle = () => new Promise(setImmediate);

function start() {
  jest.resetModules();
  const subscribe = jest.fn();
  jest.doMock('react-native-branch', () => ({ default: { subscribe } }));
  // Required after the reset, so that the spy sits on the same AppState that the binding will
  // load.
  const { AppState } = require('react-native') as typeof import('react-native');
  const watchAppState = jest.spyOn(AppState, 'addEventListener');
  const { branch } = require('./index.native.branch') as { branch: IBranch };
  function listen() {
    const heard: unknown[] = [];
    const stop = branch.subscribe(({ error, params }) => heard.push(error ?? params?.['+clicked_branch_link']));
    return { heard, stop };
  }
  return {
    branch,
    listen,
    // Reaches nobody until the binding has subscribed, which it does at the first subscribe or
    // question for the latest parameters. So a test has to do one of these before it emits.
    emit: (event: object) => subscribe.mock.calls.forEach(([hear]) => hear(event)),
    leave: () => watchAppState.mock.lastCall?.[1]('background'),
  };
}

test('each listener hears once how the app was opened, however late, and then what follows', async () => {
  const { listen, emit } = start();
  const early = listen();
  emit(OPENED_BY_LINK);
  const late = listen();
  await settle();
  early.stop();
  emit({ error: 'Trouble reaching the Branch servers', params: null });
  expect([early.heard, late.heard]).toEqual([[true], [true, 'Trouble reaching the Branch servers']]);
});

// The second event carries no clicked link, so it leaves the latest parameters alone.
test('the latest parameters wait for the service, and outlast a return without a link', async () => {
  const { branch, emit } = start();
  const asked = branch.getLatestReferringParams();
  emit(OPENED_BY_LINK);
  emit(RESUMED);
  expect(await asked).toEqual(CLICKED);
});

// Going to the background turns the noted opening into one without a link, which the second
// listener hears if nothing else comes. An event that arrives while nobody listens replaces it,
// hence true in the second row.
test.each([
  ['by its icon', undefined, [false]],
  ['by a link that the service tells first', OPENED_BY_LINK, [true]],
])('an app that is opened anew over the same run %s is told so', async (_, event, expected) => {
  const { listen, emit, leave } = start();
  const first = listen();
  emit(OPENED_BY_LINK);
  leave();
  first.stop();
  if (event) emit(event);
  const second = listen();
  await settle();
  expect(second.heard).toEqual(expected);
});
