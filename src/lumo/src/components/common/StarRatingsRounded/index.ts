export { type IStarRatingsRoundedProps, StarRatingsRounded as default } from './StarRatingsRounded';
export { StarV3 } from './StarV3';
