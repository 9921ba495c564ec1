import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';

import { listenForMessages, requestPhoneNumberHint } from './index.android.sms';

jest.replaceProperty(Platform, 'OS', 'android');
const getOtp = jest.fn(() => Promise.resolve(true));
NativeModules.OtpVerify = {
  getOtp,
  requestHint: () => Promise.reject(new Error('Simcard is not available')),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
};

const receive = (text: string) => DeviceEventEmitter.emit('com.faizalshap.otpVerify:otpReceived', text);

test('messages are handed over until nobody listens, also when listening fails', async () => {
  getOtp.mockRejectedValueOnce(new Error('No Play services'));
  const onMessage = jest.fn();
  const onFailure = jest.fn();
  const stop = listenForMessages(onMessage, onFailure);
  await new Promise(setImmediate);
  expect(onFailure.mock.calls).toEqual([['No Play services']]);
  receive('Your OTP is 1234');
  receive('Timeout Error.');
  stop();
  receive('Your OTP is 5678');
  expect(onMessage.mock.calls).toEqual([['Your OTP is 1234']]);
});

test('after each message, and after a while without one, the phone waits for the next', () => {
  const stop = listenForMessages(jest.fn());
  getOtp.mockClear();
  receive('Your OTP is 1234');
  receive('Timeout Error.');
  expect(getOtp).toHaveBeenCalledTimes(2);
  stop();
});

test('a phone without a number offers none', async () => {
  expect(await requestPhoneNumberHint()).toBeUndefined();
});
