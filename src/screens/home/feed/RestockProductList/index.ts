export { RestockProduct } from './RestockProduct';
export { type IRestockProductListProps, RestockProductList } from './RestockProductList';
