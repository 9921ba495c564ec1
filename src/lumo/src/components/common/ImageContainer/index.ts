export { type IImageContainerProps, ImageContainer } from './ImageContainer';
