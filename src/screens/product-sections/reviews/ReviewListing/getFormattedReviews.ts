import type { ReviewPhoto, ReviewRecord } from '@/stores/reviews';

/** One review and its photos, in the form in which the preview takes many. */
export function getFormattedReviews(review: ReviewRecord, images: readonly ReviewPhoto[] | undefined, key: number) {
  const reviewId = String(key);
  return { reviewImages: images?.map((photo) => ({ ...photo, reviewId })), reviewMap: { [reviewId]: { ...review } } };
}
