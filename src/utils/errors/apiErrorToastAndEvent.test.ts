import { propertiesOf, takeEvents } from '@testing/events';
import { AxiosError, AxiosHeaders } from 'axios';

import { logError } from '@/core/errors/logError';
import { mountToastHost } from '@/core/toast';
import { cleverTap } from '@/platform/marketing/clevertap';

import { apiErrorToastAndEvent } from './apiErrorToastAndEvent';

jest.mock('@/core/errors/logError');

const toasts: string[] = [];
beforeAll(() => mountToastHost({ show: ({ text1 }) => void toasts.push(text1) }));
beforeEach(() => {
  toasts.length = 0;
  jest.clearAllMocks();
});

const config = { headers: new AxiosHeaders() };
const refusal = (data: unknown) =>
  new AxiosError('Status 400', undefined, config, {}, { status: 400, statusText: '', headers: {}, config, data });

test('alone it only logs', async () => {
  const error = refusal({ message: 'No slot left' });
  apiErrorToastAndEvent({ error });
  expect(logError).toHaveBeenCalledWith(error);
  expect(toasts).toEqual([]);
  expect(await takeEvents()).toEqual([]);
});

test.each([
  ["the caller's text", 'Try later', refusal({ message: 'No slot left' }), 'Try later'],
  ["the back end's message", '', refusal({ message: 'No slot left' }), 'No slot left'],
  ['the text of an error of our own', '', new Error('No kits today'), 'No kits today'],
])('shows %s', (_, toastMsg, error, shown) => {
  apiErrorToastAndEvent({ error, toastMsg, showToast: true });
  expect(toasts).toEqual([shown]);
});

test('tells the product analytics alone', async () => {
  const error = refusal({ message: 'No slot left', errorCode: 'E7' });
  apiErrorToastAndEvent({ error, triggerAnalytics: true });
  const analyticsData = { source: 'cart', api: 'own' };
  apiErrorToastAndEvent({ error, event: 'Booking Failed', api: 'book', triggerAnalytics: true, analyticsData });
  expect(await takeEvents()).toEqual([
    [
      'Booking Failed',
      {
        api: 'own',
        source: 'cart',
        errorCode: 'E7',
        errorName: 'No slot left',
        errorToast: 'No slot left',
        errorStatusCode: 400,
      },
    ],
  ]);
  expect(cleverTap.takeCalls()).toEqual([]);
});

test('tells it the network’s own reason, which is nothing for a customer', async () => {
  const error = new AxiosError('timeout of 60000ms exceeded');
  apiErrorToastAndEvent({ error, event: 'Booking Failed', triggerAnalytics: true, showToast: true });
  expect(toasts).toEqual(['Something went wrong. Please try again.']);
  expect(await propertiesOf('Booking Failed')).toMatchObject([{ errorToast: 'timeout of 60000ms exceeded' }]);
});
