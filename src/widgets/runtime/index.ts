export { behindShape, type WidgetProps } from './behindShape';
export { createWidgetTree } from './createWidgetTree';
export {
  DynamicColumn,
  DynamicPage,
  type IDynamicPageProps,
  LazyLoadSkelton,
  ProductDynamicPage,
  useProductDynamicPageStore,
} from './ProductDynamicPage';
export { ScreenContext, ScreenProvider, useScreenContext } from './ScreenContext';
export { scrollToItem } from './scrollToItem';
export { useActionsMapper } from './standard-actions';
export { WidgetColumn } from './WidgetColumn';
export { WidgetErrorBoundary } from './WidgetErrorBoundary';
export { WidgetTree, WidgetTreeUsingMap } from './WidgetTree';
