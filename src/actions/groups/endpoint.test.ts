import { connectCore } from '@testing/connectCore';

import { BRAND_CONFIG } from '@/config/brand';

import { callEndpoint } from './endpoint';

const asked: [string, unknown][] = [];
let reply: () => Response | Promise<Response>;

beforeEach(() => {
  asked.length = 0;
  reply = () => Response.json({});
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    fetch: async (input, init) => {
      const request = new Request(input, init);
      asked.push([request.url, await request.json()]);
      return reply();
    },
  });
});

const call = (endpointUrl: unknown) => callEndpoint({ endpointUrl, endpointType: 'POST', endpointBody: { rating: 5 } });

test.each([
  ['growth/log', 'http://localhost:4010/portal/growth/log'],
  ['/growth/log?day=1', 'http://localhost:4010/portal/growth/log?day=1'],
  ['http://localhost:4010/other', 'http://localhost:4010/other'],
])('%s is ours', async (address, url) => {
  expect((await call(address)).status).toBe(true);
  expect(asked).toEqual([[url, { rating: 5 }]]);
});

test.each(['https://other.host/x', '//other.host/x', 'javascript:alert(1)', 'http://localhost:4010@other.host/x'])(
  '%s hears nothing of the customer',
  async (address) => {
    expect(await call(address)).toEqual({ status: false, message: expect.stringMatching(/./), data: {} });
    expect(asked).toEqual([]);
  },
);

const FALLBACK = 'Something went wrong please try again!';
test.each<[string, typeof reply, object]>([
  [
    'its own status',
    () => Response.json({ status: false, message: 'Too late' }),
    { status: false, message: 'Too late' },
  ],
  ['an error', () => Response.json({ isError: true }), { status: false, message: FALLBACK }],
  ['neither', () => Response.json({ data: { reward: 50 } }), { status: true, message: '', data: { reward: 50 } }],
  [
    'a refusal that says nothing of an error',
    () => Response.json({ message: 'Full' }, { status: 400 }),
    { status: false, message: 'Full' },
  ],
  [
    'no answer, though it may have been done',
    () => Promise.reject(new TypeError('Failed to fetch')),
    { status: false, message: expect.stringContaining("check whether it's done"), data: {} },
  ],
])('%s', async (_, answer, outcome) => {
  reply = answer;
  expect(await call('growth/log')).toMatchObject(outcome);
});
