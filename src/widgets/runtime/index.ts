export { behindShape, type WidgetProps } from './behindShape';
export { createWidgetTree } from './createWidgetTree';
export { pickActions, pickContext } from './pick';
export {
  DynamicPage,
  fromDataEntry,
  type IDynamicPageProps,
  type IProductDynamicPageProps,
  LazyLoadSkelton,
  ProductDynamicPage,
  useProductDynamicPageStore,
} from './ProductDynamicPage';
export { ScreenContext, ScreenProvider, useScreenContext } from './ScreenContext';
export { scrollToItem } from './scrollToItem';
export { useActionsMapper, useCategoryCardClick } from './standard-actions';
export { useDeclared } from './useDeclared';
export { useSteadyRecord } from './useSteadyRecord';
export { WidgetColumn } from './WidgetColumn';
export { errorBoundaryErrorHandler, WidgetErrorBoundary } from './WidgetErrorBoundary';
export { getKeyForWidgetTree, type IWidgetTreeProps, WidgetTree, WidgetTreeUsingMap } from './WidgetTree';
