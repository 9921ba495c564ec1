/*
 * Asks customers for a rating, inside the app if possible and otherwise in the store. Both ways
 * in, a direct call and a hook, end in the same popup function. The direct call also records each
 * stage for analytics, while the hook leaves the result to its caller's callback.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { getCurrentBrand } from '@/config/brand';
import { BUILD_SETTINGS } from '@/config/buildSettings';
import { logError } from '@/core/errors/logError';
import { inAppReview, type IReviewOptions, type ReviewCallback } from '@/platform/app-store/in-app-review';
import { bundleIdFor } from '@/platform/device/bundleId';
import { useRawUserStore } from '@/session/user';
import { recordOnAllAnalytics } from '@/utils/analytics';

/**
 * Built once when the module loads, so the brand has to be settled by then. The Android address
 * uses the production bundle id whatever the build.
 */
const REVIEW_OPTIONS: IReviewOptions = {
  storeUrl:
    Platform.OS === 'ios'
      ? `https://apps.apple.com/app/id${BUILD_SETTINGS.APP_STORE_ID}?action=write-review`
      : `https://play.google.com/store/apps/details?id=${bundleIdFor(getCurrentBrand(), 'PRODUCTION')}`,
  preferInApp: true,
  openStoreIfInAppFails: true,
  inAppDelay: 5,
};

export const openReviewPopup = (options: IReviewOptions = REVIEW_OPTIONS, callback: ReviewCallback = noop): void =>
  inAppReview.rate(options, callback);

/** `source` tells the analytics services what led to it. */
export function showInAppRatingModal(source = ''): void {
  const record = (event: 'TRIGGERED' | 'SHOWN' | 'ERROR') =>
    recordOnAllAnalytics('In App Rating(LUMO)', { event, source });
  record('TRIGGERED');
  // The two arguments are looked at separately: SHOWN is recorded if the first is true, and ERROR
  // only if there is a message.
  openReviewPopup(REVIEW_OPTIONS, (isShown, errorMessage) => {
    if (isShown) record('SHOWN');
    if (!errorMessage) return;
    record('ERROR');
    logError(new Error(errorMessage), { source: 'inAppRating', context: 'inAppRating' });
  });
}

/** Asks repeat customers on Android, where the configuration allows it. */
export function useInAppReview(options?: IReviewOptions, callback?: ReviewCallback): void {
  // A configuration that is missing counts as a no.
  const isAllowed = useAppConfig()?.showInAppReviewModal === true;
  const isRepeatUser = useRawUserStore(({ user }) => user.repeatUser);
  const isDue = isAllowed && isRepeatUser && Platform.OS === 'android';
  // Reads the latest options and callback without being a dependency, so new objects at a render
  // don't ask again. Undefined options fall back to the defaults above.
  const ask = useEffectEvent(() => openReviewPopup(options, callback));
  // Asks when `isDue` becomes true, which may be after the first render, once configuration and
  // user have arrived.
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);
}
