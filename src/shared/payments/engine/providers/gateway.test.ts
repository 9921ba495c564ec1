import { noop } from 'es-toolkit';

import { getHyperSdk } from '@/platform/payments/payment-gateway';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { handleJuspayPayment } from './gateway';

test('a result without content ends the visit and the instance; other news is passed over', async () => {
  const sdk = getHyperSdk();
  const events = jest.spyOn(analytics, 'trigger').mockImplementation(noop);
  const listeners = jest.spyOn(sdk, 'addListener');
  jest.spyOn(sdk, 'process').mockImplementation(() => {
    const [, hear] = listeners.mock.lastCall!;
    for (const news of ['no JSON', '{"event":"initiate_result"}', '{"event":"process_result"}']) hear(news);
  });

  await handleJuspayPayment({ method: 'PHONEPE', orderId: 'O1', data: {}, reward: {}, isStillWanted: () => true });
  expect(sdk.isNull()).toBe(true);
  expect(events.mock.calls).toEqual([[EVENT_MAP.PAYMENT_FAILED, expect.objectContaining({ from: 'juspay' })]]);
});
