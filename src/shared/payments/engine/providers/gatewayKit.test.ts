import { DeviceEventEmitter, NativeModules } from 'react-native';

import { analytics } from '@/utils/analytics';

import { handleJuspayPayment } from './gateway';

jest.mock('@/platform/payments/payment-gateway/hyperSdk', () =>
  require('@/platform/payments/payment-gateway/hyperSdk.native.juspay'),
);

const OPERATIONS =
  'createHyperServices preFetch initiate process updateBaseViewController isNull addListener removeListeners';
NativeModules.HyperSdkReact = Object.fromEntries(OPERATIONS.split(' ').map((name) => [name, jest.fn()]));

const emit = (event: object) => DeviceEventEmitter.emit('HyperEvent', JSON.stringify(event));
const settle = () => new Promise(setImmediate);

test.each([
  ['CHARGED', { error: false }, []],
  ['AUTHORIZATION_FAILED', { error: true, errorCode: 'JP_012' }, ['AUTHORIZATION_FAILED']],
  ['backpressed', { error: true, errorCode: 'JP_002' }, ['backpressed']],
])("the real kit's result %s ends the payment, and its other events don't", async (status, outcome, failures) => {
  const trigger = jest.spyOn(analytics, 'trigger').mockReset();
  const onEnd = jest.fn();
  void handleJuspayPayment({ method: 'PHONEPE', orderId: 'O1', data: {}, reward: {}, isStillWanted: () => true }).then(
    onEnd,
  );
  await settle();
  expect(NativeModules.HyperSdkReact.process).toHaveBeenLastCalledWith(expect.stringContaining('"orderId":"O1"'));

  emit({ event: 'initiate_result', payload: { action: 'initiate', status: 'success' } });
  emit({ event: 'show_loader' });
  emit({ event: 'hide_loader' });
  await settle();
  expect(onEnd).not.toHaveBeenCalled();

  emit({ event: 'process_result', ...outcome, payload: { action: 'walletTxn', status } });
  await settle();
  expect(onEnd).toHaveBeenCalled();
  expect(trigger.mock.calls.map(([, data]) => data)).toMatchObject(failures.map((it) => ({ status: it })));
});
