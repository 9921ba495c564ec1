export { type IReviewAggregationProps, ReviewAggregation as default } from './ReviewAggregation';
