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
  tell((kit) => (subscription = kit.addListener((text) => text && text !== TIMED_OUT && onMessage(text))));
  // Without it the customer types the password.
  ask((kit) => kit.getOtp()).catch((error: unknown) =>
    onFailure?.(error instanceof Error ? error.message : String(error)),
  );
  return () => subscription?.remove();
};
