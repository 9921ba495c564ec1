export { type IRatingsContainerProps, RatingsContainer as default } from './RatingsContainer';
