import { queryOptions } from '@tanstack/react-query';

import { API_URL, encoded } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { amount, record, type Shaped, text } from '@/core/shape';
import { commonIconConfig, loadMore, productPageContent, reviewGallery } from '@/shared/product/productPage';
import { suggestions } from '@/stores/suggestions';
import { loadWidgets } from '@/widgets/lazyWidget';

import { buyNowOptions, discontinuedProductCta, stickyButtonsConfig } from '../buying/shape';
import { topOf } from './topFirst';

export const productAnswer = record({
  ...productPageContent.fields,
  /** Milliseconds that each picture of the gallery stays. */
  autoPlayDuration: amount,
  buyNowOptions,
  stickyButtonsConfig,
  discontinuedProductConfig: record({ imageOverlayText: text, cta: discontinuedProductCta }),
  bottomSheetProducts: suggestions,
  notifyMeBottomSheetProducts: suggestions,
  commonIconConfig,
  reviewGallery,
  loadMoreReviews: loadMore,
  loadMoreQuestions: loadMore,
});
export type IProductAnswer = Shaped<typeof productAnswer>;

export const NO_PRODUCT = 'We could not load this product.';

export async function fetchProduct(urlKey: string): Promise<IProductAnswer> {
  const { isError, message, data } = await fetchResource(API_URL.PRODUCT_PAGE + encoded(urlKey));
  if (isError) throw new Error(message || NO_PRODUCT);
  const page = productAnswer(data);
  if (!page) throw new Error(NO_PRODUCT);
  await loadWidgets(topOf(page.pageData.widgets));
  return page;
}

/** Prices and stock change: a page that is still known shows at once, and is fetched anew. */
export const productPageOf = (urlKey: string) =>
  queryOptions({ queryKey: ['product-page', urlKey], queryFn: () => fetchProduct(urlKey), staleTime: 0 });
