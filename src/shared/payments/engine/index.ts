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
export { AreYouSureModal, type IAreYouSureModalProps } from './views/AreYouSureModal';
export { cardRangeOf, getCardType } from './getCardType';
export { PaymentWatcher } from './PaymentWatcher';
export { createJuspayPayload, enhanceJuspayPayload, getSnapmintPayload } from './providers/juspayPayload';
export { getFBTrackingStatus } from './run/paymentRequests';
export { toastSetback } from './run/outcomes';
export { useNavigateToWebPage } from './useNavigateToWebPage';
export { useOnSuccessOrderPlaced } from './useOnSuccessOrderPlaced';
export { usePaymentV2 } from './usePaymentV2';
export { type IZeroPaymentRequest, useZeroPaymentOrder } from './useZeroPaymentOrder';
export { PaymentSuccessScreen } from './views/PaymentSuccessScreen';
