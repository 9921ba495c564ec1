export { PAYMENT_CONSTANT, PAYMENT_UNCONFIRMED_TEXTS, POLLING_CONSTANTS } from './constants';
export {
  type PaymentMethodEntry,
  paymentMethodEntry,
  type PaymentSection,
  paymentSection,
  paymentSections,
} from './sections';
export type { IPaymentHook, IPaymentOptions, PaymentResult, PayOptions } from './types';
export { AreYouSureModal } from './views/AreYouSureModal';
export { cardRangeOf, getCardType } from './getCardType';
export { PaymentWatcher } from './PaymentWatcher';
export { toastSetback } from './run/outcomes';
export { useNavigateToWebPage } from './useNavigateToWebPage';
export { useOnSuccessOrderPlaced } from './useOnSuccessOrderPlaced';
export { usePaymentV2 } from './usePaymentV2';
export { useZeroPaymentOrder } from './useZeroPaymentOrder';
export { PaymentSuccessScreen } from './views/PaymentSuccessScreen';
