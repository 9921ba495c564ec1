export { type IOptimizedImageProps, OptimizedImage as default } from './OptimizedImage';
export { useModifiedUrl, type ViewWidth } from './useModifiedUrl';
