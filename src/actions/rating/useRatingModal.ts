/*
 * Reports what the customer does in the rating prompt, keeps the vote, and leads on to a rating
 * inside the app or to the store's page. The functions hold no state: each reads the stores when
 * it is called. Store navigation reports the press first, then chooses by platform and by the
 * prompt's settings.
 */
import { Linking, Platform } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useAppRatingModalStore } from '@/stores/overlays';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { openWhatsAppChat, showInAppRatingModal } from '../device';
import { ratingPrompt } from './ratingPrompt';

function onVotingModalOpen(screen?: string, trigger?: string): void {
  analytics.trigger(EVENT_MAP.APP_RATING_MODAL_SEEN, { screen, trigger });
}

function onVoteClick(rating: string): void {
  analytics.trigger(EVENT_MAP.APP_RATING_SUBMITTED, { rating });
  void ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.APP_RATING_MODAL_VOTE, rating);
}

function onRatingClick(ctaText: string): void {
  analytics.trigger(EVENT_MAP.APP_RATING_CTA_CLICKED, { ctaText });
}

async function openStorePage(store: 'ANDROID' | 'IOS'): Promise<void> {
  const page = useAppConfigStore.getState().appConfig?.appRatingModalRedirection?.[store];
  // A missing address and one the phone can't open end alike: the caller logs the error and the
  // customer sees nothing.
  if (!page || !(await Linking.canOpenURL(page))) throw new Error('The store page cannot be opened.');
  await Linking.openURL(page);
}

/** A browser goes by the settings for iOS. */
function handleStoreNavigation(ctaText: string): void {
  onRatingClick(ctaText);
  const isAndroid = Platform.OS === 'android';
  // The store holds the answer unshaped, so it is shaped here. Without a usable prompt both flags
  // are undefined, and the store page is opened.
  const modalData = ratingPrompt(useAppRatingModalStore.getState().ratingModalData)?.modalData;
  if (isAndroid ? modalData?.shouldUseInAppRatingAndroid : modalData?.shouldUseInAppRatingIOS) showInAppRatingModal();
  else openStorePage(isAndroid ? 'ANDROID' : 'IOS').catch((error) => logError(error, { context: 'useRatingModal' }));
}

/**
 * Built once, so every render gets the same functions.
 */
const OPERATIONS = {
  onVotingModalOpen,
  handleOpenAppRatingModal: onVotingModalOpen,
  onVoteClick,
  onRatingClick,
  handleCloseAppRatingModal: () => useAppRatingModalStore.getState().resetRatingModalData(),
  handleStoreNavigation,
  sendOnWhatsApp: openWhatsAppChat,
};

/** What the rating prompt reports, keeps and opens. */
export const useRatingModal = () => OPERATIONS;
