export { HybridLayout, type IHybridLayoutProps } from './HybridLayout';
export { hybridLayout, type IHybridItem, type IHybridLayout } from './shape';
