export { RestockProduct } from './RestockProduct';
export { type IRestockProductListProps, RestockProductList as default } from './RestockProductList';
