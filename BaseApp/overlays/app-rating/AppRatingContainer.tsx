/*
 * Loads a prompt when a new type is put into the store, and draws it once it may be shown. The
 * answer goes through the store: the check hook sees it there and sets showRatingModal after its
 * delay, which mounts the wrapper. Each showing mounts it afresh.
 */
import { useEffect, useRef } from 'react';

import { loadRatingPrompt, ratingPrompt, useRatingModal } from '@/actions/rating';
import { logError } from '@/core/errors/logError';
import { useAppRatingModalStore } from '@/stores/overlays';

import { AppRatingFlow } from './AppRatingFlow';
import { useRatingModalCheck } from './useRatingModalCheck';

const LOG_CONTEXT = { context: 'RatingModalContainer', location: 'handleDataFetching', source: 'RatingModalContainer' };

function AppRatingWrapper() {
  const { ratingModalData, customData } = useAppRatingModalStore();
  const { onVotingModalOpen, handleCloseAppRatingModal } = useRatingModal();
  const { screen, trigger } = customData ?? {};
  const modalData = ratingPrompt(ratingModalData)?.modalData;
  // Reports the opening once per mount, and again if screen or trigger changes meanwhile.
  useEffect(() => onVotingModalOpen(screen, trigger), [screen, trigger, onVotingModalOpen]);
  // With nothing drawn, nobody could close it.
  useEffect(() => {
    if (!modalData) handleCloseAppRatingModal();
  }, [modalData, handleCloseAppRatingModal]);
  return modalData ? <AppRatingFlow modalData={modalData} /> : null;
}

/** Asks now and then how the customer likes the app. */
export function AppRatingContainer() {
  const { customData, showRatingModal } = useAppRatingModalStore();
  const type = customData?.type;
  // Holds just the latest type, so a, b, a makes three requests. It is set before the request, so
  // a failed one isn't repeated for the same type.
  const lastType = useRef('');
  useRatingModalCheck();
  useEffect(() => {
    if (!type || type === lastType.current) return;
    lastType.current = type;
    loadRatingPrompt(type).catch((error) => logError(error, LOG_CONTEXT));
  }, [type]);
  return showRatingModal ? <AppRatingWrapper /> : null;
}
