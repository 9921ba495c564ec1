/*
 * Handles a press on "Load More" by calling up to two optional page actions.
 */
import type { IProductPageActions } from '@/shared/product/productPage';

import type { IActionParams } from './listingShapes';

export type ILoadMoreActions = Partial<Pick<IProductPageActions, 'onViewAllClick' | 'onLoadMoreClick'>>;

interface IListing {
  sectionName: string;
  actionParams?: IActionParams;
  shouldOpenInWebView?: boolean;
}

/** What "Load More" does under reviews and under questions. */
export function loadMore(
  { sectionName, actionParams, shouldOpenInWebView }: IListing,
  actions?: ILoadMoreActions,
): void {
  const params = actionParams?.params;
  // The web view needs both the flag and a URL. The load-more action below is called in either
  // case, after this one.
  if (shouldOpenInWebView && params?.url) actions?.onViewAllClick?.(params);
  actions?.onLoadMoreClick?.(sectionName);
}
