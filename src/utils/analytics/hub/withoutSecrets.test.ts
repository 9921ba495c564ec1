import { AxiosError, AxiosHeaders } from 'axios';

import { logError } from '@/core/errors/logError';

import { withoutSecrets } from './withoutSecrets';

jest.mock('@/core/errors/logError');

const config = { headers: new AxiosHeaders({ tljwt: 'SECRET' }), data: '{"otp":"SECRET"}' };
const response = { status: 409, statusText: '', headers: {}, config, data: { message: 'Slot taken', token: 'SECRET' } };

test.each<[string, unknown, unknown]>([
  [
    'an address of the habit site',
    'https://x.example/habit?t=SECRET&rt=SECRET&type=oil',
    'https://x.example/habit?t=&rt=&type=oil',
  ],
  ['a path', '/upload-image?schedule_token=SECRET#top', '/upload-image?schedule_token=#top'],
  [
    'a link in a sentence',
    'No page at https://x.example/?token=SECRET today',
    'No page at https://x.example/?token= today',
  ],
  [
    'a link within a link',
    `zorvan://open?next=${encodeURIComponent('https://x.example/?a=1%2B1&token=SECRET')}&page=2`,
    `zorvan://open?next=${encodeURIComponent('https://x.example/?a=1%2B1&token=')}&page=2`,
  ],
  [
    'a plain link within a link',
    'x.example/?next=https://y.example/?rt=SECRET',
    'x.example/?next=https://y.example/?rt=',
  ],
  [
    'a link without secrets',
    'https://x.example/?a=%zz&text=a%20b&list=1=2&st=5',
    'https://x.example/?a=%zz&text=a%20b&list=1=2&st=5',
  ],
  [
    'the error of a failed request',
    new AxiosError('Status 409', 'E', config, {}, response),
    { status: 409, message: 'Slot taken' },
  ],
  ['its response', response, { status: 409, message: 'Slot taken' }],
  ['a refusal of the back end', { isError: true, message: 'No', data: { otp: 'SECRET' } }, { message: 'No' }],
  ['any error', new TypeError('No ?t=SECRET'), { message: 'No ?t=' }],
  ['a list of records', [{ token: 'SECRET', tokens: 3 }, null], [{ tokens: 3 }, null]],
])('%s', (_, value, expected) => {
  expect(withoutSecrets({ deep: { value } })).toEqual({ deep: { value: expected } });
});

test('what cannot be read stays behind, and its sender goes on', () => {
  const endless: Record<string, unknown> = {};
  endless.self = endless;
  expect(withoutSecrets({ endless, id: 5 })).toEqual({});
  expect(logError).toHaveBeenCalledTimes(1);
});
