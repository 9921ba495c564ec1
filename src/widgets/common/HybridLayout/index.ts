export { HybridLayoutContainer as HybridLayout, HybridLayoutWrapper } from './HybridLayoutContainer';
