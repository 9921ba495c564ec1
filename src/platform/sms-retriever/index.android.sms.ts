import type * as elsewhere from '.';
import { openKit } from '../kit';

/** Comes as a message when none has for five minutes. */
const TIMED_OUT = 'Timeout Error.';

const { find, tell, ask } = openKit(
  () => require('react-native-otp-verify') as typeof import('react-native-otp-verify'),
);

export const getHashes: typeof elsewhere.getHashes = () => ask((kit) => kit.getHash());

// Without a time limit: it is the customer who answers.
export const requestPhoneNumberHint: typeof elsewhere.requestPhoneNumberHint = async () => {
  try {
    return (await find()?.requestHint()) || undefined;
  } catch {
    return undefined;
  }
};

export const listenForMessages: typeof elsewhere.listenForMessages = (onMessage, onFailure) => {
  let subscription: { remove: () => void } | undefined;
  // The phone waits for one message, and not for long. Without it the customer types the password.
  const waitForMessage = () =>
    ask((kit) => kit.getOtp()).catch((error: unknown) =>
      onFailure?.(error instanceof Error ? error.message : String(error)),
    );
  function hear(text: string): void {
    void waitForMessage();
    if (text && text !== TIMED_OUT) onMessage(text);
  }
  tell((kit) => (subscription = kit.addListener(hear)));
  void waitForMessage();
  return () => subscription?.remove();
};
