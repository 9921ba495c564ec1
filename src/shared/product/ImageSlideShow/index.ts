export { type IImageSlideShowProps, ImageSlideShow } from './ImageSlideShow';
