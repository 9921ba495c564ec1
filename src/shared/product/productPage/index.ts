export type { IProductPageActions } from './pageActions';
export type { IProductPageContext } from './pageContext';
export { PDPWidgetMap } from './PDPWidgetMap';
export { commonIconConfig, loadMore, productPageContent, reviewGallery } from './shape';
export { usePageContent } from './usePageContent';
