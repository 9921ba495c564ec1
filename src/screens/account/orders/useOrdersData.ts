import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { ordersPage, type OrdersPageData } from './orderShapes';

async function fetchOrders(): Promise<OrdersPageData> {
  try {
    const { isError, message, data } = await fetchResource(API_URL.MY_ORDERS);
    const page = ordersPage(data);
    if (isError || !page) throw new Error(message || 'The answer holds no list of orders.');
    return page;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}

/** The customer's orders. They move on by themselves, so none are kept for a later visit. */
export function useOrdersData() {
  const isHydrating = useRawUserStore(({ isUserHydration }) => isUserHydration);
  const customerId = useRawUserStore(({ user }) => (user.isLoggedIn ? user.id : undefined));
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['orders', customerId],
    queryFn: fetchOrders,
    enabled: !isHydrating && customerId !== undefined,
    gcTime: 0,
  });

  /** An order's page calls it as it goes, which may be after a log-out. */
  function fetchOrdersData(): void {
    if (checkIsLoggedIn()) void refetch();
  }

  const isLoading = isFetching || (isHydrating && !data);
  return [{ isLoading, isError, data: isError ? undefined : data }, { fetchOrdersData }] as const;
}
