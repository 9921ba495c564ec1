export { inAppReview, type IReviewOptions, type ReviewCallback } from './inAppReview';
