export { type IImageContainerProps, ImageContainer as default } from './ImageContainer';
