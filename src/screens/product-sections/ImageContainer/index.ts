export { ImageContainer as default } from './ImageContainer';
