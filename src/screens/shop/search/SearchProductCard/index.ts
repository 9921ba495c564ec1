export { Button } from './Button';
export { SearchProductCard } from './SearchProductCard';
export type { IBaseProductExt, IFoundProduct, ISearchCardActions, ISearchCardList } from './types';
