import {
  address,
  anything,
  color,
  converted,
  filledList,
  flag,
  listOrNull,
  needed,
  number,
  record,
  type Shaped,
  text,
} from '@/core/shape';

export const routeParams = record({
  product: anything,
  addressParams: record({ source: text, headerShown: flag, haveBackIcon: flag, headerTitle: text }),
  showBottomSheet: flag,
});
export type IRouteParams = Shaped<typeof routeParams>;

export const routeProduct = record({ sku: text });

const summaryRow = record({
  id: text,
  title: text,
  value: text,
  titleColor: color,
  valueColor: color,
  backgroundColor: color,
  showDashedLine: flag,
});
export type ISummaryRow = Shaped<typeof summaryRow>;

/** An empty text would count as 0, and so as an order that the wallet covers. */
const amount = converted(anything, (value) => (value === '' ? undefined : number(value)));

/** What a cart's answer must tell before anybody is asked to pay for it. */
export const orderSummary = record({
  product: record({ name: text, productImage: address }),
  amountSummary: needed(filledList(summaryRow)),
  savingSummary: needed(listOrNull(summaryRow)),
  paymentSummary: needed(record({ totalPayableAmount: needed(amount), totalSaving: number })),
  hasFreeGift: needed(flag),
  freeGiftPrice: number,
  freeGiftTitle: text,
  freeGiftImage: address,
});
export type IOrderSummary = Shaped<typeof orderSummary>;

export const prescriptionCheck = record({
  prescriptionAvailable: flag,
  iaAvailable: flag,
  scheduledAppointAvailable: flag,
  appointmentDetails: record({ date: text, time: text }),
});
export type IPrescriptionCheck = Shaped<typeof prescriptionCheck>;
