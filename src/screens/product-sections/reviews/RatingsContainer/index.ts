export { RatingsContainer as default } from './RatingsContainer';
