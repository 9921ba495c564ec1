export { ProductGridWidget as default } from './ProductGridWidget';
