export { ImageGalleryContainer } from './ImageGallery/ImageGalleryContainer';
export { ProductDescriptionContainer } from './ProductDescription/ProductDescriptionContainer';
export { ProductSwitchContainer } from './ProductSwitch/ProductSwitchContainer';
