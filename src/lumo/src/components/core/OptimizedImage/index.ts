export { IMAGE_SIZES, type IOptimizedImageProps, OptimizedImage as default } from './OptimizedImage';
