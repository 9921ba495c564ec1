/*
 * Sends requests straight into the back end's `fetch`, without a server or port, and checks what
 * holds across features: refusals, the fallback host's paths, pictures, cross-origin headers and
 * malformed reports. Each test creates its own back end, so no state passes between them.
 */
import type { Backend } from './app.ts';
import { createBackend } from './app.ts';
import type { Brand } from './data/brands.ts';

const ORIGIN = 'http://stand.in';
/**
 * Request needs an absolute URL, and the picture test looks for this host in the configuration.
 */
const ask = (backend: Backend, path: string, init?: RequestInit) => backend.fetch(new Request(ORIGIN + path, init));

test('an unknown path is refused and named in the log', async () => {
  const log = jest.fn();
  const answer = await ask(createBackend({ brand: 'ZV', log }), '/portal/nowhere?token=secret', { method: 'POST' });

  expect(answer.status).toBe(404);
  expect(await answer.json()).toEqual({ isError: true, message: 'Not found', errorCode: 404, status: false });
  // The line holds the path without its query, so the token stays out of the log.
  expect(log.mock.calls).toEqual([['Nothing answers POST /portal/nowhere']]);
});

// Repeated `portal` segments fold into one: "/cdn/portal/portal//portal/utility" is served as
// "/cdn/portal/utility".
test.each(['/cdn/portal//portal', '/cdn/portal/portal//portal', '/cdn/portal'])(
  'the fallback host answers below %s what the API does',
  async (base) => {
    const backend = createBackend({ brand: 'RV' });
    const path = '/utility/app-config-merge?staticVersion=v2';
    const answer = await ask(backend, base + path);

    expect(answer.status).toBe(200);
    expect(await answer.json()).toEqual(await (await ask(backend, `/portal${path}`)).json());
  },
);

test.each<Brand>(['ZV', 'RV', 'YL'])('every picture that the configuration of %s names can be had', async (brand) => {
  const backend = createBackend({ brand });
  const config = await (await ask(backend, '/portal/utility/app-config-merge')).text();
  // The lookbehind keeps the host out of the match, which leaves a path that `ask` can put behind
  // the origin again.
  const pictures = config.match(/(?<=stand\.in)\/images\/[^"]+/g) ?? [];

  // Without this, a configuration that names no picture would pass, as two empty lists are equal.
  expect(pictures.length).toBeGreaterThan(0);
  const answers = await Promise.all(pictures.map((path) => ask(backend, path)));
  expect(answers.map(({ status }) => status)).toEqual(pictures.map(() => 200));
});

test('a browser page of another origin may send the app’s headers and read new tokens, also of a refusal', async () => {
  const backend = createBackend({ brand: 'ZV', log: () => {} });
  const wanted = 'app_login,cartid,content-type,tldi,tljwt,tlnewheader';
  const preflight = await ask(backend, '/portal/user', {
    method: 'OPTIONS',
    headers: { origin: 'http://app', 'access-control-request-method': 'PUT', 'access-control-request-headers': wanted },
  });
  expect(preflight.status).toBe(204);
  // The back end sets no list of allowed headers, so the answer echoes the request.
  expect(preflight.headers.get('access-control-allow-headers')).toBe(wanted);
  expect(preflight.headers.get('access-control-allow-methods')).toContain('PUT');

  const refusal = await ask(backend, '/portal/nowhere', { headers: { origin: 'http://app' } });
  expect(refusal.headers.get('access-control-allow-origin')).toBe('*');
  expect(refusal.headers.get('access-control-expose-headers')).toBe('tljwt,tlrefreshtoken');
});

// An object with only a `type`, a list, and JSON that breaks off: each has to end in a 400, not in
// a 500.
test.each(['{"type": "Network Error"}', '[]', '{"name": '])('the report %s is refused', async (body) => {
  const answer = await ask(createBackend({ brand: 'ZV' }), '/portal/utility/app-events/', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toMatchObject({ isError: true, errorCode: 400 });
});
