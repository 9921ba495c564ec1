import { takeEvents } from '@testing/events';
import { DeviceEventEmitter, NativeModules } from 'react-native';

import { useRawUserStore } from '@/session/user';

import { closeGateway, handleJuspayPayment } from './gateway';

jest.mock('@/platform/payments/payment-gateway/hyperSdk', () =>
  require('@/platform/payments/payment-gateway/hyperSdk.native.juspay'),
);

const OPERATIONS =
  'createHyperServices preFetch initiate process terminate updateBaseViewController isNull addListener removeListeners';
NativeModules.HyperSdkReact = Object.fromEntries(OPERATIONS.split(' ').map((name) => [name, jest.fn()]));

const emit = (event: object) => DeviceEventEmitter.emit('HyperEvent', JSON.stringify(event));
const settle = () => new Promise(setImmediate);

test.each([
  ['CHARGED', { error: false }, [], undefined],
  ['AUTHORIZATION_FAILED', { error: true, errorCode: 'JP_012' }, ['AUTHORIZATION_FAILED'], undefined],
  ['backpressed', { error: true, errorCode: 'JP_002' }, ['backpressed'], 'went back'],
  // Here a payment had begun, and may still come.
  ['user_aborted', { error: true, errorCode: 'JP_006' }, ['user_aborted'], undefined],
])(
  "the real kit's result %s ends the payment, and its other events don't",
  async (status, outcome, failures, report) => {
    const onEnd = jest.fn();
    void handleJuspayPayment({
      method: 'PHONEPE',
      orderId: 'O1',
      data: {},
      reward: {},
      isStillWanted: () => true,
    }).then(onEnd);
    await settle();
    expect(NativeModules.HyperSdkReact.process).toHaveBeenLastCalledWith(expect.stringContaining('"orderId":"O1"'));

    emit({ event: 'initiate_result', payload: { action: 'initiate', status: 'success' } });
    emit({ event: 'show_loader' });
    emit({ event: 'hide_loader' });
    await settle();
    expect(onEnd).not.toHaveBeenCalled();

    emit({ event: 'process_result', ...outcome, payload: { action: 'walletTxn', status } });
    await settle();
    expect(onEnd).toHaveBeenCalledWith(report);
    expect((await takeEvents()).map(([, data]) => data)).toMatchObject(failures.map((it) => ({ status: it })));
  },
);

test('another customer gets an instance of their own, and so does whoever pays after it was closed', async () => {
  const kit = NativeModules.HyperSdkReact as Record<string, jest.Mock>;
  const calls: string[] = [];
  for (const name of ['terminate', 'createHyperServices', 'initiate', 'process']) {
    kit[name]!.mockImplementation(() => void calls.push(name));
  }
  kit.isNull!.mockReturnValue(false);
  for (const email of ['meera@example.com', 'meera@example.com', 'asha@example.com']) {
    const { user } = useRawUserStore.getState();
    useRawUserStore.setState({ user: { ...user, email } });
    void handleJuspayPayment({ method: 'PHONEPE', orderId: 'O1', data: {}, reward: {}, isStillWanted: () => true });
    await settle();
  }
  closeGateway();
  void handleJuspayPayment({ method: 'PHONEPE', orderId: 'O2', data: {}, reward: {}, isStillWanted: () => true });
  await settle();
  const anew = ['terminate', 'createHyperServices', 'initiate', 'process'];
  expect(calls).toEqual([...anew, 'process', ...anew, ...anew]);
});
