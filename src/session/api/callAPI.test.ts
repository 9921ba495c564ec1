import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { API_URL } from '@/config/apiUrl';

import { callAPI } from '.';

const standIn = createStandIn();
const onDone = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  standIn.requests.length = 0;
  // The fault is tied to PATCH, so the GET row on the same path still succeeds.
  standIn.faults.set({ path: '/portal/user', method: 'PATCH', kind: 'failing' });
  connectCore({
    clientDomain: '',
    fetch: standIn.fetch,
  });
});

test.each<[string, string, object | undefined, object | undefined]>([
  ['GET', API_URL.USER, undefined, { isError: false, data: expect.anything() }],
  ['POST', API_URL.SEND_OTP, { phoneNumber: '9000000000' }, { isError: false, data: expect.anything() }],
  ['POST', API_URL.SEND_OTP, { phoneNumber: '1' }, { isError: true, errorCode: 400 }],
  ['PATCH', API_URL.USER, {}, { isError: true, errorCode: 503 }],
])('%s %s', async (method, url, body, answer) => {
  expect(await callAPI(url, method, body, { own: '1' }, onDone)).toMatchObject(answer ?? {});
  expect(standIn.requests).toMatchObject([{ method, url, headers: { own: '1' }, body: body ?? '' }]);
  // A refusal's body has no `data`, and `callAPI` reaches `onDone` only when `send` didn't throw.
  expect(onDone).toHaveBeenCalledTimes(answer && 'data' in answer ? 1 : 0);
});

test('without an answer there is no result', async () => {
  standIn.faults.set({ path: '/portal/user', kind: 'dropped' });
  expect(await callAPI(API_URL.USER, 'GET', undefined, {}, onDone)).toBeUndefined();
  expect(onDone).not.toHaveBeenCalled();
});

// "get" shows that case counts, and "toString" that a name every object inherits isn't taken for a
// method.
test.each(['PUT', 'DELETE', 'get', 'toString'])('the method "%s" sends nothing', async (method) => {
  expect(await callAPI(API_URL.USER, method, {}, {}, onDone)).toBeUndefined();
  expect(standIn.requests).toEqual([]);
  expect(onDone).not.toHaveBeenCalled();
});
