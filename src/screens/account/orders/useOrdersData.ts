import { useQuery, useQueryClient } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { fetchResource, type ICallOptions } from '@/core/http';
import { LOOK_UP } from '@/session/changes';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { ordersPage, type OrdersPageData } from './orderShapes';

async function fetchOrders(options?: ICallOptions): Promise<OrdersPageData> {
  try {
    const { isError, message, data } = await fetchResource(API_URL.MY_ORDERS, options);
    const page = ordersPage(data);
    if (isError || !page) throw new Error(message || 'The answer holds no list of orders.');
    return page;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}

/** Whoever places an order tells this address that its answer is out of date. */
const keyOf = (customerId?: string) => [API_URL.MY_ORDERS, customerId];

/** Looks at the orders after a cancellation. The open list shows them, and doesn't wait for them. */
export function useOrderLookUp() {
  const client = useQueryClient();
  return async () => {
    const page = await fetchOrders(LOOK_UP);
    client.setQueryData<OrdersPageData>(keyOf(useRawUserStore.getState().user.id), (shown) => shown && page);
    return [...page.ongoingOrders, ...page.orderHistory];
  };
}

export function useOrdersData() {
  const isHydrating = useRawUserStore(({ isUserHydration, user }) => isUserHydration && !user.isLoggedIn);
  const customerId = useRawUserStore(({ user }) => (user.isLoggedIn ? user.id : undefined));
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: keyOf(customerId),
    queryFn: () => fetchOrders(),
    enabled: customerId !== undefined,
    // They move on by themselves, so none are kept for a later visit.
    gcTime: 0,
  });

  /** An order's page calls it as it goes, which may be after a log-out. */
  function fetchOrdersData(): void {
    if (checkIsLoggedIn()) void refetch();
  }

  return [{ isLoading: isFetching || isHydrating, isError, data }, { fetchOrdersData }] as const;
}
