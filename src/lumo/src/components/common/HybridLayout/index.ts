export { HybridLayout, type IHybridLayoutProps } from './HybridLayout';
export { hybridLayout, type IHybridItem } from './shape';
