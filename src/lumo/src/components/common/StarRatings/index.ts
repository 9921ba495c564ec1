export { type IRatingStarProps, RatingStar } from './RatingStar';
export { type IStarRatingsProps, StarRatings as default } from './StarRatings';
