export { type IImageGalleryProps, ImageGallery as default } from './ImageGallery';
