export { IMAGE_SIZES, OptimizedImage as default } from './OptimizedImage';
