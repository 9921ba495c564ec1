export { type IProductDetailsProps, ProductDetails as default } from './ProductDetails';
