import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { fetchResource, type ICallOptions } from '@/core/http';
import { LOOK_UP, usePageInFront } from '@/session/changes';
import { endsScreen } from '@/session/launch-failure';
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

/** They move on by themselves, so none are kept for a later visit. */
const ordersOf = (customerId?: string, options?: ICallOptions) => ({
  queryKey: ['orders', customerId],
  queryFn: () => fetchOrders(options),
  gcTime: 0,
});

/** Asks for the orders anew after a cancellation, and shows them where the list is open. */
export function useOrderRefetch() {
  const client = useQueryClient();
  return async () => {
    const { ongoingOrders, orderHistory } = await client.fetchQuery(
      ordersOf(useRawUserStore.getState().user.id, LOOK_UP),
    );
    return [...ongoingOrders, ...orderHistory];
  };
}

/** Asked anew at each return: an order may have been placed on a page above. */
export function useOrdersData() {
  const isFocused = useIsFocused();
  const isHydrating = useRawUserStore(({ isUserHydration }) => isUserHydration);
  const customerId = useRawUserStore(({ user }) => (user.isLoggedIn ? user.id : undefined));
  const { data, error, isFetching, refetch } = useQuery({
    ...ordersOf(customerId),
    enabled: !isHydrating && customerId !== undefined && isFocused,
  });

  /** An order's page calls it as it goes, which may be after a log-out. */
  function fetchOrdersData(): void {
    if (checkIsLoggedIn()) void refetch();
  }

  // An old list without orders would say that there are none, perhaps right after the first.
  const isError = endsScreen(error, data && data.ongoingOrders.length + data.orderHistory.length);
  const isOutdated = error !== null && !isError;
  usePageInFront(fetchOrdersData, { isFetching, isOutdated });

  // A reload keeps the list, and the customer’s place in it.
  const isLoading = (isError || !data) && (isFetching || isHydrating);
  return [{ isLoading, isError, isOutdated, data: isError ? undefined : data }, { fetchOrdersData }] as const;
}
