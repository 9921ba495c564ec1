export { ProductDetails as default } from './ProductDetails';
