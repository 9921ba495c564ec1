export { ImageContainer } from './ImageContainer';
