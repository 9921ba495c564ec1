export { type IReviewTopImagesProps, ReviewTopImages as default } from './ReviewTopImages';
