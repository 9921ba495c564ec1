import { address, color, filledText, flag, list, number, openRecord, record, type Shaped, text } from '@/core/shape';

const lineItem = record({
  label: text,
  value: text,
  labelColor: color,
  valueColor: color,
  isBoldText: flag,
  subText: filledText,
  subTextColor: color,
  /** A rule between groups of lines. */
  isSeparator: flag,
  /** False keeps the line from the bills of the carts, and from that of the payment page. */
  billingSummary: flag,
  paymentSummary: flag,
});
export type IBillLine = Shaped<typeof lineItem>;

/** The bill of a cart, a top-up or an order. The back end does all the arithmetic. */
export const billingSummary = record({
  title: text,
  subtitle: filledText,
  lineItems: list(lineItem),
  bottomCallout: record({ text: filledText, icon: address, backgroundColor: color, textColor: color }),
  shouldShow: flag,
  analyticsInfo: openRecord({ subtotal: number, discountAmount: number, shippingAmount: number }),
});
export type IBillingSummary = Shaped<typeof billingSummary>;
