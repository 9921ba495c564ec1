import { noop } from 'es-toolkit';
import { requireOptionalNativeModule } from 'expo';

interface ISmsRetrieverModule {
  getHash: () => Promise<readonly string[]>;
  requestPhoneNumber: () => Promise<string>;
  startListening: () => Promise<void>;
  stopListening: () => Promise<void>;
  addListener: (event: 'message', listener: (event: { text: string }) => void) => { remove: () => void };
}

// Only Android has it: other systems offer a one-time password on their keyboard.
const getRetriever = () => requireOptionalNativeModule<ISmsRetrieverModule>('SmsRetriever');

/** The codes that a message must carry to be handed to this app. Builds without the native module know none. */
export const getHashes = async (): Promise<readonly string[]> => (await getRetriever()?.getHash()) ?? [];

/** Lets the customer pick one of the phone's own numbers. Nothing when they don't, or the phone has no such picker. */
export const requestPhoneNumberHint = async (): Promise<string | undefined> =>
  getRetriever()
    ?.requestPhoneNumber()
    .catch(() => undefined);

/** Hands over the texts of messages for this app, until the function that it returns is called. */
export function listenForMessages(
  onMessage: (text: string) => void,
  onFailure: (reason: string) => void = noop,
): () => void {
  const retriever = getRetriever();
  if (!retriever) return noop;
  const subscription = retriever.addListener('message', ({ text }) => onMessage(text));
  // Without it the customer types the password.
  retriever
    .startListening()
    .catch((error: unknown) => onFailure(error instanceof Error ? error.message : String(error)));
  return () => {
    subscription.remove();
    retriever.stopListening().catch(noop);
  };
}
