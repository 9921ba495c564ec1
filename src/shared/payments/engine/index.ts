export {
  GOOGLEPAY_PACKAGE,
  PAYMENT_CONSTANT,
  PAYMENT_END_URL,
  PAYMENT_UNCONFIRMED_TEXTS,
  PAYTM_PACKAGE,
  PHONEPE_PACKAGE,
  platform,
  POLLING_CONSTANTS,
} from './constants';
export {
  type PaymentMethodEntry,
  paymentMethodEntry,
  type PaymentSection,
  paymentSection,
  paymentSections,
} from './sections';
export type { ICardRange, IPaymentHook, IPaymentOptions, OnPay, PaymentResult, PayOptions } from './types';
