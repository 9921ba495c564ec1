export { ImageGallery as ImageGalleryContainer } from './ImageGallery/ImageGallery';
export { ProductDescriptionContainer } from './ProductDescription/ProductDescriptionContainer';
export { ProductSwitchContainer } from './ProductSwitch/ProductSwitchContainer';
