export { DynamicColumn, DynamicPage, type IDynamicPageProps } from './DynamicPage';
export { LazyLoadSkelton } from './LazyLoadSkelton';
export { type IProductDynamicPageProps, ProductDynamicPage } from './ProductDynamicPage';
export { useProductDynamicPageStore } from './useProductDynamicPageStore';
