export { loadWidgetsOf } from './loadWidgetsOf';
export type { IProductPageActions } from './pageActions';
export { CONTEXT_DEFAULTS, type IProductPageContext } from './pageContext';
export { commonIconConfig, loadMore, productPageContent, reviewGallery } from './shape';
export { usePageContent } from './usePageContent';
