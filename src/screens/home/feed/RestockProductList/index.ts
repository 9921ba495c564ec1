export { RestockProduct } from './RestockProduct';
export { RestockProductList } from './RestockProductList';
