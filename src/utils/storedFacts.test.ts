/*
 * Reads the rating facts from empty storage and again after two writes: the time, never written,
 * stays null, and the vote comes back as the string "5".
 */
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { isRatingModalSeen } from './storedFacts';

test('nothing stored is told apart from what is', async () => {
  expect(await isRatingModalSeen()).toEqual({ isModalSeen: false, reviewModalSeenTime: null, userVotingGiven: null });

  await ProtectedStorageAsync.setItem('app_rating_modal_seen', 'true');
  await ProtectedStorageAsync.setItem('app_rating_modal_vote', '5');
  expect(await isRatingModalSeen()).toEqual({ isModalSeen: true, reviewModalSeenTime: null, userVotingGiven: '5' });
});
