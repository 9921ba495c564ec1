export { ImageSlideShow } from './ImageSlideShow';
