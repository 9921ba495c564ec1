import { withTimeout } from 'es-toolkit';
import * as StoreReview from 'expo-store-review';
import { Linking } from 'react-native';

export interface IReviewOptions {
  /** The app's page in the store, for when the prompt can't show. */
  storeUrl: string;
  /** False goes to the store at once. */
  preferInApp: boolean;
  openStoreIfInAppFails: boolean;
  /** How many seconds the prompt may take to show. */
  inAppDelay: number;
}

export type ReviewCallback = (isShown: boolean, errorMessage?: string) => void;

async function showPrompt(inAppDelay: number): Promise<void> {
  if (!(await StoreReview.isAvailableAsync())) throw new Error('The store offers no review here.');
  await withTimeout(() => StoreReview.requestReview(), inAppDelay * 1000);
}

async function ask({ storeUrl, preferInApp, openStoreIfInAppFails, inAppDelay }: IReviewOptions): Promise<void> {
  if (preferInApp) {
    try {
      return await showPrompt(inAppDelay);
    } catch (error) {
      if (!openStoreIfInAppFails) throw error;
    }
  }
  await Linking.openURL(storeUrl);
}

/** Asks for a review inside the app or else in the store. The store keeps to itself whether one was written. */
export const inAppReview = {
  rate(options: IReviewOptions, callback: ReviewCallback): void {
    ask(options).then(
      () => callback(true),
      (error: unknown) => callback(false, error instanceof Error ? error.message : String(error)),
    );
  },
};
