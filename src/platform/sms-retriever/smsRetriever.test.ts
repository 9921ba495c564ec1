import { requireOptionalNativeModule } from 'expo';

import { listenForMessages, requestPhoneNumberHint } from '.';

jest.mock('expo', () => ({ requireOptionalNativeModule: jest.fn() }));

test('messages are handed over until nobody listens, also when listening fails', async () => {
  const listeners = new Set<(event: { text: string }) => void>();
  const retriever = {
    startListening: jest.fn().mockRejectedValue(new Error('No Play services')),
    stopListening: jest.fn().mockResolvedValue(undefined),
    addListener(_: string, listener: (event: { text: string }) => void) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
  };
  jest.mocked(requireOptionalNativeModule).mockReturnValue(retriever);
  const onMessage = jest.fn();
  const onFailure = jest.fn();
  const stop = listenForMessages(onMessage, onFailure);
  await Promise.resolve();
  expect(onFailure.mock.calls).toEqual([['No Play services']]);
  for (const listener of listeners) listener({ text: 'Your OTP is 1234' });
  expect(onMessage.mock.calls).toEqual([['Your OTP is 1234']]);
  stop();
  expect([listeners.size, retriever.stopListening.mock.calls.length]).toEqual([0, 1]);
});

test('a phone without it hands over nothing', async () => {
  jest.mocked(requireOptionalNativeModule).mockReturnValue(null);
  expect(listenForMessages(jest.fn())).not.toThrow();
  expect(await requestPhoneNumberHint()).toBeUndefined();
});
