export { WriteAReview } from './WriteAReview';
