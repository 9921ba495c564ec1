import { queryOptions } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { appAction } from '@/core/actions';
import { fetchResource } from '@/core/http';
import { address, amount, count, filledText, list, needed, orElse, record, type Shaped, text } from '@/core/shape';

import { catalogueProduct, outOfStockTexts } from '../catalogueProduct';

const bannerAsset = record({ image: address, animation: address, aspectRatio: amount, resizeMode: text });
export type IBannerAsset = Shaped<typeof bannerAsset>;

/** All that the search shows around its hits. It stands at the top of the answer, not in its `data`. */
export const trendingAnswer = record({
  trending: list(filledText),
  recommendedProducts: list(record({ ...catalogueProduct.fields, urlKey: needed(filledText), reviews: count })),
  noSearchResultsConfig: record({ title: text, subtitle: text }),
  searchPlaceholderText: text,
  outOfStockProduct: outOfStockTexts,
  bannerConfig: record({ asset: bannerAsset, cta: orElse(list(appAction), []) }),
});

/** Asked once for each opening of the screen. */
export const trendingQuery = queryOptions({
  queryKey: ['trending searches'],
  queryFn: async () => trendingAnswer(await fetchResource(API_URL.SEARCH_RECOMMENDATIONS)) ?? {},
  refetchOnReconnect: false,
  gcTime: 0,
});
