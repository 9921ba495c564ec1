import {
  color,
  filledList,
  filledText,
  flag,
  isoTime,
  list,
  needed,
  openRecord,
  orElse,
  provided,
  record,
  type Shaped,
  text,
} from '@/core/shape';

/** What a sheet says before a cancellation, after it, or about a refund. */
export const cancellation = record({
  eligible: flag,
  title: text,
  refundDetails: record({ communicationTexts: list(text), warningTexts: list(text) }),
  ctaButtons: list(record({ label: text, buttonType: text, buttonAction: filledText })),
});
export type ICancellation = Shaped<typeof cancellation>;

/** What the back end says of an order that it has cancelled, if it says anything. */
export const cancellationResult = provided(cancellation, ({ title, refundDetails, ctaButtons = [] }) => {
  const { communicationTexts = [], warningTexts = [] } = refundDetails ?? {};
  return [title, ...communicationTexts, ...warningTexts, ...ctaButtons].some(Boolean);
});

export const orderHistoryEntry = record({
  orderId: needed(filledText),
  status: text,
  statusColor: color,
  onGoing: orElse(flag, false),
  paymentMode: orElse(text, ''),
  total: text,
  timestamp: isoTime,
  expectedDelivery: isoTime,
  cancellation,
  refund: cancellation,
  orderHistoryCTA: record({ ctaData: list(record({ key: needed(text), label: text, buttonType: text })) }),
});
export type OrderHistoryEntry = Shaped<typeof orderHistoryEntry>;

export const ordersPage = record({
  title: text,
  subText: text,
  ongoingOrders: orElse(list(orderHistoryEntry), []),
  orderHistory: orElse(list(orderHistoryEntry), []),
  /** The order's number is appended to `url`. */
  trackOrderNavigationData: record({ action: text, actionData: openRecord({ url: text }) }),
});
export type OrdersPageData = Shaped<typeof ordersPage>;

/** Tells what the customer would lose, or that the parcel is on its way. */
export const initialCancellation = record({
  title: text,
  description: list(text),
  ctaData: list(record({ type: text, ctaText: text })),
  isEligibleForWalletPoints: flag,
  isShipped: flag,
});
export type IInitialCancellation = Shaped<typeof initialCancellation>;

const cancellationReasons = record({
  title: text,
  reasons: needed(filledList(filledText)),
  ctaText: orElse(filledText, 'Confirm Cancellation'),
});
export type ICancellationReasons = Shaped<typeof cancellationReasons>;

export const cancellationDetails = record({
  responseTransformation: needed(
    record({ initialCancellationData: initialCancellation, cancellationReasonModalData: cancellationReasons }),
  ),
});
