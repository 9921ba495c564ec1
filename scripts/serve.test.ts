import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

import { createBackend } from '../backend/app.ts';
import { serve, withApp } from './serve.ts';

const folder = mkdtempSync(join(tmpdir(), 'built-app-'));
writeFileSync(join(folder, 'index.html'), 'app');
writeFileSync(join(folder, 'app.js'), 'code');
afterAll(() => rmSync(folder, { recursive: true }));

const page = { accept: 'text/html,*/*' };

test.each([
  ['the first screen', '/', page, 'app'],
  ['a screen opened by its address', '/product/12', page, 'app'],
  ['a file of the app', '/app.js', {}, 'code'],
  ['a request of the app', '/portal/user', { accept: 'application/json' }, 'back end'],
  ['a page of the back end inside a screen', '/pages/terms', { ...page, 'sec-fetch-dest': 'iframe' }, 'back end'],
  ['a missing file', '/old.js', page, 'back end'],
])('%s', async (_, path, headers, expected) => {
  const fetch = withApp(folder, () => new Response('back end'));

  const answer = await fetch(new Request(`http://localhost${path}`, { headers }));
  expect(await answer.text()).toBe(expected);
});

test('a frame is not given the cached app that a window got under the same address', async () => {
  const fetch = withApp(folder, () => new Response('back end'));

  const answer = await fetch(new Request('http://localhost/orderdetails/7', { headers: page }));
  expect(answer.headers.get('vary')).toBe('Sec-Fetch-Dest');
});

test('an answer that the back end loses breaks the connection', async () => {
  const backend = createBackend({ brand: 'ZV' });
  backend.faults.set({ path: '/portal/cart/V2', kind: 'lost' });
  const server = await serve(backend.fetch);

  const answer = once(request(`${server.origin}/portal/cart/V2`).end(), 'response').then(([body]) => text(body));
  await expect(answer.finally(() => server.close())).rejects.toMatchObject({ code: 'ECONNRESET' });
});
