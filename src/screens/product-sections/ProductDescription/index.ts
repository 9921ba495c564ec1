export { type IProductDescriptionProps, ProductDescription as default } from './ProductDescription';
