/*
 * Drives the resource functions against a small server in the same process, so requests and
 * answers take their full way without a network. Before each test the core is set up anew, with a
 * `fetch` that leads to that server and interceptors that pass everything through. A test then
 * changes one interceptor's result, the `fetch` or the platform for its own case. `visits` counts
 * how often the flaky route was really reached.
 */
import { Hono } from 'hono';
import { Platform } from 'react-native';

import {
  CallDroppedError,
  deleteResource,
  fetchResource,
  type ICallRequest,
  type ICallResponse,
  type INativeCoreOptions,
  initializeNativeCore,
  patchResource,
  postResource,
  putResource,
  readFailure,
} from '.';

const server = new Hono();
let visits = 0;
server.all('/portal/echo', async (context) => {
  const body = await context.req.text();
  const { method } = context.req;
  // A call without a body arrives as empty text, on which `JSON.parse` would throw, so it stays
  // ''.
  const data = { method, query: context.req.query(), body: body && JSON.parse(body), headers: context.req.header() };
  return context.json({ message: 'Done', data }, 200, { TlJwt: 'new token' });
});
server.get('/portal/flaky/:status/:failures', (context) => {
  visits += 1;
  // Fails as long as `visits` is not above `failures`: with 503/2 the visits 1 and 2 answer 503,
  // and visit 3 answers 200.
  const status = visits > Number(context.req.param('failures')) ? 200 : Number(context.req.param('status'));
  return context.json({ isError: status !== 200, message: `Answer ${visits}` }, status as 200);
});
server.get('/portal/empty', (context) => context.body(null, 204));
server.get('/portal/proxy', (context) => context.html('<p>Bad gateway</p>', 502));

const requestInterceptor = jest.fn(async (request: ICallRequest): Promise<ICallRequest | null> => request);
const responseInterceptor = jest.fn(async (response: ICallResponse) => response);
const responseErrorInterceptor = jest.fn((error: unknown): Promise<never> => Promise.reject(error));
const errorLogger = jest.fn();

const connect = (fetch: INativeCoreOptions['fetch']) =>
  initializeNativeCore({
    clientDomain: 'https://api.example/portal/',
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    watchCustomer: () => () => true,
    errorLogger,
    pushAnalytics: jest.fn(),
    fetch,
  });

beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations that pass everything through.
  jest.clearAllMocks();
  visits = 0;
  connect(async (input, init) => server.request(input, init));
});

// GET gives a full address and the others a path below `clientDomain`; both must arrive. The page
// comes back as '2' because a query is text.
test.each([
  ['GET', () => fetchResource('https://api.example/portal/echo', { params: { page: 2 } }), { query: { page: '2' } }],
  ['POST', () => postResource('echo', { a: 1 }), { body: { a: 1 } }],
  ['PUT', () => putResource('echo', { a: 1 }), { body: { a: 1 } }],
  ['PATCH', () => patchResource('echo', { a: 1 }), { body: { a: 1 } }],
  ['DELETE', () => deleteResource('echo', { data: { a: 1 } }), { body: { a: 1 } }],
])('%s reaches the back end and resolves to its answer', async (method, send, sent) => {
  expect(await send()).toMatchObject({ message: 'Done', data: { method, ...sent } });
});

test('the interceptors see what the caller asked for, and the answer with its headers', async () => {
  const options = {
    showToast: true,
    analyticsEventName: 'Sent',
    analyticsData: { source: 'cart' },
    headers: { own: '1' },
  };
  requestInterceptor.mockImplementationOnce(async (request) => {
    request.headers.set('tljwt', 'token');
    return request;
  });
  const answer = await postResource('echo', {}, options);

  expect(answer.data).toMatchObject({ headers: { own: '1', tljwt: 'token' } });
  const [response] = responseInterceptor.mock.calls[0]!;
  expect(response.config).toMatchObject({
    url: 'echo',
    baseURL: 'https://api.example/portal/',
    showToast: true,
    analyticsEventName: 'Sent',
    analyticsData: { source: 'cart' },
  });
  // The server wrote `TlJwt`, but the name arrives in lower case.
  expect(Object.keys(response.headers)).toContain('tljwt');
});

test('a dropped call is not sent and fails with an error of its own', async () => {
  requestInterceptor.mockResolvedValueOnce(null);
  // With 0 failures the route would answer 200 at its first visit, so only the interceptor's null
  // can make this reject.
  await expect(fetchResource('flaky/500/0')).rejects.toThrow(CallDroppedError);
  expect(visits).toBe(0);
});

// After the name come address, `retry`, the answer or final status, and the visits. `retry` counts
// further tries, so 1 allows 2 visits. The 404 is not tried again, though a second visit would
// succeed.
test.each([
  ['works in the end', 'flaky/503/2', 2, { isError: false, message: 'Answer 3' }, 3],
  ['never works', 'flaky/503/9', 1, 503, 2],
  ['is refused', 'flaky/404/1', 2, 404, 1],
  ['wants no further try', 'flaky/500/1', undefined, 500, 1],
])('a call that %s', async (_, url, retry, outcome, tries) => {
  jest.useFakeTimers();
  // The `catch` is attached before the timers run, so a rejection in the meantime does not go
  // unhandled.
  const call = fetchResource(url, { retry }).catch((error: unknown) => readFailure(error).status);
  await jest.runAllTimersAsync();
  jest.useRealTimers();

  expect(await call).toEqual(outcome);
  expect(visits).toBe(tries);
  // The error interceptor hears only of the final failure, while the logger hears of each try that
  // is followed by another: 3 visits give 2 entries.
  expect(responseErrorInterceptor).toHaveBeenCalledTimes(typeof outcome === 'number' ? 1 : 0);
  expect(errorLogger).toHaveBeenCalledTimes(tries - 1);
});

test('a call that nobody answers ends all the same', async () => {
  jest.useFakeTimers();
  connect(async (input, init) => {
    // This `fetch` never answers by itself; only the abort of the signal, here by the timeout of a
    // minute, ends it.
    const { signal } = new Request(input, init);
    return new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));
  });
  const call = fetchResource('silent').catch(readFailure);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  // Nothing but a message, for without a response there is no status to tell.
  expect(await call).toEqual({ message: expect.any(String) });
});

test('an answer without a record', async () => {
  expect(await fetchResource('empty')).toEqual({});
  // A page of HTML is no record, so `answer` is undefined while the status is still known.
  const failure = await fetchResource('proxy').catch(readFailure);
  expect(failure).toMatchObject({ status: 502, answer: undefined, request: { url: 'proxy' } });
});

test('a browser is not asked to set the headers it keeps for itself', async () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  const { data } = await fetchResource('echo', { headers: { Cookie: '', host: 'api.example', platform: 'android' } });
  // Puts `Platform.OS` back before the checks, so that a failing one does not leave 'web' behind.
  jest.restoreAllMocks();
  expect(data).toMatchObject({ headers: { platform: 'android' } });
  expect(data).not.toMatchObject({ headers: { cookie: expect.anything() } });
  expect(data).not.toMatchObject({ headers: { host: expect.anything() } });
});
