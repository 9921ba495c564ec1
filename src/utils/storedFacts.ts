import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

/** The appointment whose prescribed products came into the cart last. */
export const getRxAppointmentID = async (): Promise<string | null> =>
  (await ProtectedStorageAsync.getItem(LOCAL_STORAGE_KEYS.RX_APPOINTMENT_ID)) || null;

/** Whether the customer was asked to rate the app, when, and what came of it. */
export async function isRatingModalSeen() {
  const [isSeen, time, vote] = await Promise.all(
    [
      LOCAL_STORAGE_KEYS.APP_RATING_MODAL_SEEN,
      LOCAL_STORAGE_KEYS.APP_RATING_MODAL_SEEN_TIME,
      LOCAL_STORAGE_KEYS.APP_RATING_MODAL_VOTE,
    ].map(ProtectedStorageAsync.getItem),
  );
  return { isModalSeen: isSeen === 'true', reviewModalSeenTime: time || null, userVotingGiven: vote || null };
}
