import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { withApp } from './serve.ts';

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
