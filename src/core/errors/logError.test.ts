import { AxiosError, AxiosHeaders } from 'axios';

import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { configureErrorLog, logError } from './logError';

const lastReport = () => crashReporter.reports().at(-1);

test('of a failed request only what tells the fault leaves the phone', () => {
  const config = {
    url: 'https://user:secret@api.example/portal/user/otp?phoneNumber=secret#secret',
    method: 'post',
    headers: new AxiosHeaders({ tljwt: 'secret' }),
    data: '{"otp":"secret"}',
  };
  const response = { status: 503, statusText: '', headers: {}, config, data: { message: 'secret' } };
  logError(new AxiosError('Request failed', 'ERR_BAD_RESPONSE', config, {}, response), {
    context: 'sendOtp',
    tries: 2,
  });

  expect(lastReport()).toEqual({
    name: 'AxiosError',
    message: 'Request failed',
    stack: expect.stringContaining('logError.test.ts'),
    code: 'ERR_BAD_RESPONSE',
    status: 503,
    method: 'post',
    path: '/portal/user/otp',
    context: { context: 'sendOtp', tries: 2 },
  });
  expect(JSON.stringify(lastReport())).not.toContain('secret');
});

test.each<[string, unknown, object]>([
  ['a text', 'Out of paper', { name: 'Error', message: 'Out of paper' }],
  ['a plain record', { name: 'WEBVIEW_ERROR', message: 'No page' }, { name: 'WEBVIEW_ERROR', message: 'No page' }],
  ['nothing', undefined, { name: 'Error', message: '' }],
  [
    'an address in the message',
    new Error('Cannot open "https://me:pass@zorvan.example/habit?t=token&rt=token" or pay?upi=98765:43210 now'),
    { message: 'Cannot open "https://zorvan.example/habit" or pay now' },
  ],
  [
    'an address in the stack',
    { stack: 'Error\n    at draw (http://localhost:8081/index.bundle?platform=ios&dev=true:120:45)' },
    { stack: 'Error\n    at draw (http://localhost:8081/index.bundle:120:45)' },
  ],
])('%s', (_, error, report) => {
  logError(error);
  expect(lastReport()).toMatchObject(report);
});

test('the context keeps ids, kinds and counts', () => {
  logError(new Error('Failed'), { url: '/page?phone=98', id: 5, isFatal: true, user: { name: 'A' }, list: ['A'] });
  expect(lastReport()?.context).toEqual({ url: '/page', id: 5, isFatal: true });
});

test('an error that cannot be read causes no other one', () => {
  const unreadable = {
    get message() {
      throw new Error('Unreadable');
    },
  };
  expect(() => logError(unreadable)).not.toThrow();
});

test('the console hears of errors only when it is switched on', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  logError('First');
  configureErrorLog({ isConsoleEnabled: true });
  logError('Second');
  configureErrorLog({ isConsoleEnabled: false });
  expect(warn.mock.calls).toEqual([['Error: Second', expect.anything()]]);
});
