export { QuestionAndAnswerContainer } from './QuestionAndAnswer/QuestionAndAnswerContainer';
export { RatingAggregationContainer } from './RatingsContainer/RatingsContainer';
export { ReelsTestimonialContainer } from './ReelsTestimonial/ReelsTestimonialContainer';
export { ReviewAggregationContainer } from './ReviewAggregation/ReviewAggregation';
export { ReviewListingContainer } from './ReviewListing/ReviewListingContainer';
export { ReviewTopImages as ReviewTopImagesContainer } from './ReviewTopImages/ReviewTopImages';
