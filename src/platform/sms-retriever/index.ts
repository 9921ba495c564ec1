import { noop } from 'es-toolkit';

// Only Android has these: other systems offer a one-time password on their keyboard.

/** The codes that a message must carry to be handed to this app. */
export const getHashes = (): Promise<readonly string[]> => Promise.resolve([]);

/** Lets the customer pick one of the phone's own numbers. Nothing when they don't, or the phone has no such picker. */
export const requestPhoneNumberHint = (): Promise<string | undefined> => Promise.resolve(undefined);

/** Hands over the texts of messages for this app, until the function that it returns is called. */
export const listenForMessages: (
  onMessage: (text: string) => void,
  onFailure?: (reason: string) => void,
) => () => void = () => noop;
