export { ProductDescription as default } from './ProductDescription';
