export { HybridLayoutContainer as HybridLayout } from './HybridLayoutContainer';
