export { QuestionAndAnswerContainer } from './QuestionAndAnswer/QuestionAndAnswerContainer';
export { RatingAggregationContainer } from './RatingsContainer/RatingAggregationContainer';
export { ReelsTestimonialContainer } from './ReelsTestimonial/ReelsTestimonialContainer';
export { ReviewAggregationContainer } from './ReviewAggregation/ReviewAggregationContainer';
export { ReviewListingContainer } from './ReviewListing/ReviewListingContainer';
export { ReviewTopImagesContainer } from './ReviewTopImages/ReviewTopImagesContainer';
