export { type IWriteAReviewProps, WriteAReview } from './WriteAReview';
