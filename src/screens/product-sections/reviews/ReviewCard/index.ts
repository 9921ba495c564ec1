export { type IReviewCardProps, ReviewCard as default } from './ReviewCard';
