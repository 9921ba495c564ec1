import { useEffect } from 'react';

import { useEventSwitch } from '@/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useOrdersData } from './useOrdersData';

/** The list of orders, and where a card's buttons lead. */
export function useMyOrders() {
  const { onEventSwitch } = useEventSwitch();
  const [{ data, isLoading, isError }, { fetchOrdersData }] = useOrdersData();

  useEffect(() => {
    analytics.trigger(EVENT_MAP.MY_ORDERS_VIEWED);
  }, []);

  function onViewOrderDetailsClicked(orderNo: string): void {
    analytics.trigger(EVENT_MAP.ORDER_DETAILS_CLICKED, { orderNo });
    const { action = '', actionData } = data?.trackOrderNavigationData ?? {};
    const url = `${actionData?.url ?? ''}${orderNo}`;
    void onEventSwitch(action, { ...actionData, isOrderHistoryPage: true, fetchOrdersData, url });
  }

  return {
    state: {
      title: data?.title ?? '',
      subtext: data?.subText ?? '',
      /** Nothing until the back end has answered. */
      ordersData: data && { ongoingOrders: data.ongoingOrders, orderHistory: data.orderHistory },
      isLoading,
      isError,
    },
    actions: {
      fetchOrdersData,
      onViewOrderDetailsClicked,
      onViewAppointment: () => void onEventSwitch('APP_NAV', pathTo(SCREENS.ROOT, { screen: CONSULT_AREA })),
      onReorder: ({ orderId }: { orderId: string }) => void onEventSwitch('REORDER_WITH_ORDER_ID', { orderId }),
    },
  };
}
