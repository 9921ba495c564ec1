export { ReviewAggregation as default } from './ReviewAggregation';
