import { logError } from '@/core/errors/logError';

import { createHub } from './createHub';
import { SINK_ORDER, type SinkName } from './sinks';

jest.mock('@/core/errors/logError');
beforeEach(() => jest.clearAllMocks());

const settle = () => new Promise(setImmediate);

/** A hub with all six services, and what reached them. `failing` ones take what they get and then fail, the last one late. */
function openHub(...failing: SinkName[]) {
  const received: unknown[][] = [];
  const fake = (name: SinkName) => {
    const receive = (...what: unknown[]) => {
      received.push([name, ...what]);
      if (!failing.includes(name)) return undefined;
      if (name === failing.at(-1)) return Promise.reject(new Error(name));
      throw new Error(name);
    };
    return { track: receive, trackAll: receive, record: receive, attribute: receive };
  };
  return { hub: createHub(Object.fromEntries(SINK_ORDER.map((name) => [name, fake(name)]))), received };
}

test('a business event reaches every service in order, whichever fails', async () => {
  const { hub, received } = openHub('CT', 'FIREBASE', 'APXOR');
  hub.analytics.trigger('Cart Viewed', { page: 'Rx Cart' });
  expect(received).toEqual(
    ['CT', 'MIXPANEL', 'APXOR', 'FIREBASE', 'BRANCH', 'ALGOLIA'].map((name) => [
      name,
      'Cart Viewed',
      { page: 'Rx Cart' },
      {},
    ]),
  );
  await settle();
  expect(jest.mocked(logError).mock.calls.map(([, context]) => context)).toEqual([
    { context: 'sendEventToCleverTap' },
    { context: 'sendEventToApxor' },
  ]);
});

type Hub = ReturnType<typeof createHub>;
test.each<[string, (hub: Hub) => void, unknown[][]]>([
  [
    'an event that the back end named',
    (hub) => hub.triggerAllAnalyticsEvents('Card Seen', { page: 2 }, 'GROWTH_CARD'),
    ['CT', 'MIXPANEL', 'APXOR'].map((name) => [name, 'Card Seen', { page: 2 }, 'GROWTH_CARD', {}]),
  ],
  ['an event without a name', (hub) => hub.triggerAllAnalyticsEvents('', {}, 'HABIT'), []],
  [
    'a recorded event',
    (hub) => hub.recordOnAllAnalytics('Rated', { stars: 5 }),
    ['CT', 'MIXPANEL', 'APXOR'].map((name) => [name, 'Rated', { stars: 5 }, {}]),
  ],
  [
    'an event for one service',
    (hub) => hub.recordOnAllAnalyticsSelective('Failed', null, { MIXPANEL: true }),
    [['MIXPANEL', 'Failed', {}, {}]],
  ],
  [
    'an event of a web page',
    (hub) => hub.recordOnAllAnalyticsForWebView('Opened'),
    ['CT', 'MIXPANEL'].map((name) => [name, 'Opened (LUMO)', {}, {}]),
  ],
  [
    'an event of a web page for one service',
    (hub) => hub.recordOnAllAnalyticsWebViewSelective('Opened', {}, { CT: true }),
    [['CT', 'Opened (LUMO)', {}, {}]],
  ],
])('%s', (_, send, expected) => {
  const { hub, received } = openHub();
  send(hub);
  expect(received).toEqual(expected);
});

test('a recorded event that a service fails on is reported once, under its own name', async () => {
  const { hub, received } = openHub('CT', 'MIXPANEL');
  hub.recordOnAllAnalyticsForWebView('Opened');
  await settle();
  expect(received.slice(2)).toEqual([['FIREBASE', 'ANALYTICS_ERROR', { event: 'Opened' }, {}]]);
});

test('a pushed user is told to the services, then known to every later event', () => {
  const { hub, received } = openHub('CT');
  const user = { isLoggedIn: false, repeatUser: true };
  hub.analytics.push({ user, searchTerm: 'serum' });
  hub.analytics.push({ searchTerm: 'balm' });
  hub.analytics.trigger('Cart Viewed');
  expect(received.slice(0, 4)).toEqual([
    ['CT', user],
    ['MIXPANEL', user],
    ['APXOR', user],
    ['CT', 'Cart Viewed', {}, { user, searchTerm: 'balm', isLoggedIn: false, isRepeatUser: 'repeat' }],
  ]);
});

test('context without attribution', () => {
  const { hub, received } = openHub();
  hub.pushWithoutAttribution({ user: { isLoggedIn: true } });
  hub.pushToDataLayer({ user: { isLoggedIn: false, repeatUser: true } });
  hub.recordOnAllAnalyticsSelective('Seen', {}, { CT: true });
  const dataLayer = { user: { isLoggedIn: false, repeatUser: true }, isLoggedIn: true, isRepeatUser: 'new user' };
  expect(received).toEqual([['CT', 'Seen', {}, dataLayer]]);
});
