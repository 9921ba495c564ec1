export { RatingStar } from './RatingStar';
export { StarRatings as default } from './StarRatings';
