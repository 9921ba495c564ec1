export { PAYMENT_CONSTANT, POLLING_CONSTANTS } from './constants';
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
export { setbackTexts, toastSetback } from './run/setback';
export { isPayingClosed, useIsOrderBeingPaid, useIsPayingClosed } from './run/payGate';
export { giveUpOrdering } from './run/payRun';
export { useNavigateToWebPage } from './useNavigateToWebPage';
export { useOnSuccessOrderPlaced } from './useOnSuccessOrderPlaced';
export { usePaymentV2 } from './usePaymentV2';
export { useZeroPaymentOrder } from './useZeroPaymentOrder';
export { PaymentSuccessScreen } from './views/PaymentSuccessScreen';
