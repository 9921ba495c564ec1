export { ImageGallery as default } from './ImageGallery';
