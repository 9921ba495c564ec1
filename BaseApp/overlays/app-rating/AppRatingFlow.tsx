/*
 * Takes the customer through two steps in one modal, where the chosen vote is the only state. The
 * vote is reported at once, and the button of the second step acts on it and closes the prompt.
 */
import { useState } from 'react';

import { type IRatingModalData, useRatingModal } from '@/actions/rating';

import { RatingModal } from './RatingModal';
import { FollowUp, Votes } from './ratingSteps';

/** A vote, and then the way to the store for who likes the app, and to the support for anybody else. */
export function AppRatingFlow({ modalData: { stepOne, stepTwo } }: { modalData: IRatingModalData }) {
  const rating = useRatingModal();
  const [voteId, setVoteId] = useState<string>();
  // Stays undefined for a vote that has no entry in stepTwo, for which the second step is still
  // drawn.
  const followUp = voteId === undefined ? undefined : stepTwo?.[voteId];

  function handleVotePress(key: string): void {
    setVoteId(key);
    rating.onVoteClick(key);
  }

  // Only the key “upvote” leads to the store. The chat isn't waited for, so the prompt closes
  // without knowing whether it opened.
  function followVote(): void {
    const { label, phoneNumber = '', message = '' } = followUp?.ctaData ?? {};
    if (voteId === 'upvote') {
      rating.handleStoreNavigation(label ?? 'Write A Review');
    } else {
      rating.onRatingClick(label ?? 'Talk to customer support');
      void rating.sendOnWhatsApp(phoneNumber, message);
    }
    rating.handleCloseAppRatingModal();
  }

  return (
    <RatingModal crossIcon={stepOne?.crossIcon} onModalClose={rating.handleCloseAppRatingModal}>
      {voteId === undefined ? (
        <Votes step={stepOne} onVote={handleVotePress} />
      ) : (
        <FollowUp step={followUp} onPress={followVote} />
      )}
    </RatingModal>
  );
}
