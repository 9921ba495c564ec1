import { analytics, EVENT_MAP } from '@/utils/analytics';

const EVENTS = {
  cancel_order_click: EVENT_MAP.CANCEL_ORDER_CLICK,
  wallet_points_cancel_viewed: EVENT_MAP.CANCEL_ORDER_VIEWED_WALLET_POINTS,
  shipped_cancel_viewed: EVENT_MAP.CANCEL_ORDER_VIEWED_SHIPPED,
  wallet_points_cancel_clicked: EVENT_MAP.CANCEL_ORDER_CLICKED_WALLET_POINTS,
  cancellation_reason_viewed: EVENT_MAP.CANCELLATION_REASON_VIEWED,
  cancel_order_confirmed: EVENT_MAP.CANCEL_ORDER_CONFIRMED,
};

export interface ICancelOrderCTActionParams {
  key: keyof typeof EVENTS;
  data?: Readonly<Record<string, string>>;
}

export function handleCancelOrderCT({ key, data = {} }: ICancelOrderCTActionParams): void {
  analytics.trigger(EVENTS[key], data);
}
