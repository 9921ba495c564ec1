export { StarRatingsRounded as default } from './StarRatingsRounded';
