import { useQuery } from '@tanstack/react-query';

import { API_URL, encoded } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { productPageContent } from '@/shared/product/productPage';
import { productKeyOf } from '@/utils/product';
import { loadWidgets } from '@/widgets/lazyWidget';

/** Milliseconds for which a preview that was closed opens again at once. */
const KEPT_FOR = 10_000;

async function fetchMiniPage(key: string) {
  const { data } = await fetchResource(API_URL.MINI_PRODUCT_PAGE + encoded(key));
  const page = productPageContent(data);
  if (page) await loadWidgets(page.pageData.widgets);
  return page ?? null;
}

export function useMiniPage(urlKey: string) {
  const key = productKeyOf(urlKey);
  return useQuery({
    queryKey: [`product-data-${key}`],
    queryFn: () => fetchMiniPage(key),
    enabled: !!key,
    gcTime: KEPT_FOR,
  });
}
