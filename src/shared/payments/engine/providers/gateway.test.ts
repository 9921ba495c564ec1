import { takeEvents } from '@testing/events';

import { getHyperSdk } from '@/platform/payments/payment-gateway';
import { EVENT_MAP } from '@/utils/analytics';

import { handleJuspayPayment } from './gateway';

test('a result without content ends the visit and the instance; other news is passed over', async () => {
  const sdk = getHyperSdk();
  const listeners = jest.spyOn(sdk, 'addListener');
  jest.spyOn(sdk, 'process').mockImplementation(() => {
    const [, hear] = listeners.mock.lastCall!;
    for (const news of ['no JSON', '{"event":"initiate_result"}', '{"event":"process_result"}']) hear(news);
  });

  await handleJuspayPayment({ method: 'PHONEPE', orderId: 'O1', data: {}, reward: {}, isStillWanted: () => true });
  expect(sdk.isNull()).toBe(true);
  expect(await takeEvents()).toEqual([[EVENT_MAP.PAYMENT_FAILED, expect.objectContaining({ from: 'juspay' })]]);
});
