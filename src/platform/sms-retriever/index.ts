import { requireOptionalNativeModule } from 'expo';

interface ISmsRetrieverModule {
  getHash: () => Promise<readonly string[]>;
}

/** The codes that a message must carry to be handed to this app. Builds without the native module know none. */
export const getHashes = async (): Promise<readonly string[]> =>
  (await requireOptionalNativeModule<ISmsRetrieverModule>('SmsRetriever')?.getHash()) ?? [];
