export { AppRatingContainer } from './AppRatingContainer';
