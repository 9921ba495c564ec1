import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect } from 'react';

import { API_URL } from '@/config/apiUrl';
import { nextMoment } from '@/core/answers';
import { fetchResource } from '@/core/http';
import { PERSONAL } from '@/core/http/queryClient';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

import { type IShopPage, shopPage } from './shape';

/** A refusal and an empty page are failures. */
async function fetchShopPage(queryParams: string): Promise<{ page: IShopPage; askedAt: number }> {
  const askedAt = nextMoment();
  const { data, isError, message } = await fetchResource(API_URL.SHOP_PAGE_WIDGET({ queryParams }));
  const page = shopPage(data);
  if (isError || !page || isEmpty(data)) throw new Error(message || 'The shop page is empty.');
  return { page, askedAt };
}

/** Asked for at each return to the shop, from another screen or from the background. */
export function useShopPage(queryParams = 'version=v3&format=w') {
  const { data, isError, isFetching, isPending, refetch } = useQuery({
    queryKey: ['shop-page'],
    queryFn: () => fetchShopPage(queryParams),
    enabled: false,
    gcTime: 5000,
    meta: PERSONAL,
  });
  const reload = () => void refetch();

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void refetch();
  }, [isFocused, refetch]);
  // The answer goes with a customer who leaves, and nothing else asks a disabled query again.
  const isEmptied = isPending && !isFetching;
  useEffect(() => {
    if (isFocused && isEmptied) void refetch();
  }, [isFocused, isEmptied, refetch]);
  useInForeGroundAfterLongTime({ timeoutInSeconds: 5, doRefresh: reload });

  return { page: data?.page, askedAt: data?.askedAt ?? 0, hasFailed: isError, reload };
}
