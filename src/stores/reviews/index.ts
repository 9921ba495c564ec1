export { type ReviewPhoto, type ReviewRecord, reviewRecord, type ReviewsMap } from './reviewRecord';
export { useImageReviews } from './useImageReviews';
export { useImageReviewsStore } from './useImageReviewsStore';
export { type QuestionFormValues, useQNA } from './useQNA';
export { type ReviewFormValues, useReviews } from './useReviews';
