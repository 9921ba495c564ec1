import axios from 'axios';

import { createPhone } from '../testing/phone.ts';
import { createStandIn } from '../testing/standIn.ts';
import type { Fault } from './faults.ts';

const USER = 'http://stand.in/portal/user';

test.each<[Fault['kind'], number, string]>([
  ['failing', 503, '"isError":true'],
  ['unauthorised', 401, '"isError":true'],
  ['empty', 200, '{"isError":false,"message":"","errorCode":200,"status":true}'],
  ['malformed', 200, '{"isError": false, "data": {'],
  ['slow', 200, '"isLoggedIn":false'],
])('%s: once, then all is well', async (kind, status, body) => {
  const { fetch, faults } = createStandIn();
  faults.set({ path: '/portal/user', kind, times: 1, delay: 1 });

  const answer = await fetch(USER);
  expect([answer.status, await answer.text()]).toEqual([status, expect.stringContaining(body)]);
  expect(await (await fetch(USER)).json()).toMatchObject({ data: { isLoggedIn: false } });
});

test('silent: the request ends when its sender gives up', async () => {
  const { fetch, faults } = createStandIn();
  faults.set({ path: '/portal/*', kind: 'silent' });
  await expect(fetch(USER, { signal: AbortSignal.timeout(20) })).rejects.toMatchObject({ name: 'TimeoutError' });

  faults.clear();
  expect((await fetch(USER)).status).toBe(200);
});

test('dropped: the app’s HTTP client sees a lost connection', async () => {
  const { fetch, faults } = createStandIn();
  faults.set({ path: '/portal/user', kind: 'dropped' });
  const client = axios.create({ adapter: 'fetch', env: { fetch } });
  await expect(client.get(USER)).rejects.toMatchObject({ code: 'ERR_NETWORK', request: expect.anything() });
});

test('the switch over HTTP keeps to path and method, and refuses what it doesn’t know', async () => {
  const { fetch } = createStandIn();
  const order = (fault: object) =>
    fetch('http://stand.in/__faults', {
      method: 'PUT',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(fault),
    });
  const statusOf = async (path: string) => (await fetch(`http://stand.in${path}`)).status;

  expect((await order({ path: '/portal/user', kind: 'failling' })).status).toBe(400);
  expect((await order({ path: '/*', method: 'GET', kind: 'failing' })).status).toBe(200);
  expect((await order({ path: '/portal/user', method: 'POST', kind: 'unauthorised' })).status).toBe(200);
  expect(await statusOf('/portal/user')).toBe(503);

  await fetch('http://stand.in/__faults', { method: 'DELETE' });
  expect(await statusOf('/portal/user')).toBe(200);
});

test('lost: the request takes effect, and its sender never learns of it', async () => {
  const standIn = createStandIn();
  const { ask, headers } = createPhone(standIn);
  headers.cartid = String((await ask('GET', 'cart/V2')).data?.id);
  standIn.faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'lost' });

  const body = { cartItems: [{ action: 'add', qty: 1, sku: 'ZV1001' }] };
  const sent = axios.post('http://stand.in/portal/cart/V2', body, {
    headers,
    adapter: 'fetch',
    env: { fetch: standIn.fetch },
  });
  await expect(sent).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  expect(await ask('GET', 'cart/V2')).toMatchObject({ data: { totalItems: 1 } });
});
