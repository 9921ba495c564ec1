import { noop } from 'es-toolkit';
import { requireOptionalNativeModule } from 'expo';

interface ISmsRetrieverModule {
  getHash: () => Promise<readonly string[]>;
  startListening: () => Promise<void>;
  stopListening: () => Promise<void>;
  addListener: (event: 'message', listener: (event: { text: string }) => void) => { remove: () => void };
}

// Only Android has it: other systems offer a one-time password on their keyboard.
const getRetriever = () => requireOptionalNativeModule<ISmsRetrieverModule>('SmsRetriever');

/** The codes that a message must carry to be handed to this app. Builds without the native module know none. */
export const getHashes = async (): Promise<readonly string[]> => (await getRetriever()?.getHash()) ?? [];

/** Hands over the texts of messages for this app, until the function that it returns is called. */
export function listenForMessages(onMessage: (text: string) => void): () => void {
  const retriever = getRetriever();
  if (!retriever) return noop;
  const subscription = retriever.addListener('message', ({ text }) => onMessage(text));
  // Without it the customer types the password.
  retriever.startListening().catch(noop);
  return () => {
    subscription.remove();
    retriever.stopListening().catch(noop);
  };
}
