import { address, anyRecord, anything, count, flag, orElse, record, type Shaped, text } from '@/core/shape';

export const routeParams = record({
  prescriptionAvailable: orElse(anything, ''),
  iaAvailable: orElse(anything, ''),
  slotsChosen: anyRecord,
  slotsAvailable: orElse(anything, ''),
  appointmentAvailable: orElse(anything, ''),
  couponCodeValue: orElse(text, ''),
  selectedSelectionIndex: count,
  /** One-click buying has come here after its payment failed. */
  isPaymentErrorFromBuyNow: flag,
  source: text,
  addressParams: record({ source: text, headerShown: flag, haveBackIcon: flag, headerTitle: text }),
});
export type IPaymentParams = Shaped<typeof routeParams>;

export const walletTexts = record({
  heading: text,
  image: address,
  title: text,
  payableText: text,
  infoIcon: address,
  callout: text,
  payExtraCallout: text,
});
