import axios from 'axios';

import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { analytics, EVENT_MAP, forgetCustomer, pushToDataLayer } from '..';

jest.mock('@/core/errors/logError');
jest.mock('@/config/brand', () => ({ BRAND_CONFIG: {} }));

const post = jest.spyOn(axios, 'post').mockResolvedValue({});
const settle = () => new Promise(setImmediate);
const searched = async () => JSON.parse((await ProtectedStorageAsync.getItem('searchItems')) || '[]');

const add = (urlKey: string, position = 0) =>
  analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { source: 'search', product: { urlKey, queryId: 'q1', position } });
const open = (Product_ID: string, Source = 'search') =>
  analytics.trigger(EVENT_MAP.PRODUCT_CARD_CLICKED, { Source, Product_ID, queryId: 'q2', position: 3 });
const pay = (...ids: string[]) => {
  pushToDataLayer({ cart: { products: [null, ...ids.map((urlKey) => ({ item: { urlKey } }))] } });
  analytics.trigger(EVENT_MAP.PAY_CLICKED);
};

/** The events sent since the last look. */
async function takeInsights(): Promise<unknown[]> {
  await settle();
  const bodies = post.mock.calls.map(([, body]) => body as { events: unknown[] });
  post.mockClear();
  return bodies.flatMap(({ events }) => events);
}

beforeEach(async () => {
  Object.assign(BRAND_CONFIG, {
    ALGOLIA_SEARCH_API_KEY: 'key',
    ALGOLIA_APPLICATION_ID: 'app',
    ALGOLIA_SEARCH_INDEX: 'products',
  });
  forgetCustomer();
  await takeInsights();
  jest.mocked(logError).mockClear();
});

test('the search learns what was clicked, taken and paid for', async () => {
  pushToDataLayer({ user: { isLoggedIn: true, phoneNumber: '9000000000' } });
  const common = { index: 'products', userToken: '9000000000' };
  add('serum');
  open('comb');
  open('soap', 'Search');
  pay('comb', 'towel');
  pay('serum');
  expect(await takeInsights()).toEqual([
    { eventType: 'click', eventName: 'Product Added', ...common, objectIDs: ['serum'], queryID: 'q1' },
    { eventType: 'click', eventName: 'Product Viewed', ...common, objectIDs: ['comb'], positions: [3], queryID: 'q2' },
    { eventType: 'conversion', eventName: 'Product Ordered', ...common, objectIDs: ['comb'], queryID: 'q2' },
  ]);
  expect(await searched()).toEqual([]);
});

test('the last twenty products are remembered, each once, until the customer leaves', async () => {
  const ids = Array.from({ length: 21 }, (_, index) => `p${index}`);
  for (const id of [...ids, 'p20']) add(id);
  expect(await takeInsights()).toHaveLength(22);
  expect(await searched()).toEqual(ids.slice(1));
  forgetCustomer();
  await settle();
  expect(await searched()).toEqual([]);
});

test('a guest keeps one token', async () => {
  add('serum');
  open('comb');
  const tokens = (await takeInsights()).map((insight) => (insight as { userToken: string }).userToken);
  expect(tokens).toEqual([expect.stringMatching(/^\w{14}$/), tokens[0]]);
});

test('a refused event is logged, and without a key none is sent', async () => {
  const refusal = new Error('Status 401');
  post.mockRejectedValueOnce(refusal);
  add('serum');
  expect(await takeInsights()).toHaveLength(1);
  expect(logError).toHaveBeenCalledWith(refusal, expect.anything());

  Object.assign(BRAND_CONFIG, { ALGOLIA_SEARCH_API_KEY: '' });
  add('comb');
  expect(await takeInsights()).toEqual([]);
  expect(await searched()).toEqual(['serum', 'comb']);
});
