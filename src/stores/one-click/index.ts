export {
  followAddition,
  holdsOnePieceOf,
  type IAddition,
  type IPaymentEntry,
  type IPaymentOrderData,
  type IPreferredPayment,
  startOneClick,
  useGetPaymentOptionsOneClickStore,
} from './useGetPaymentOptionsOneClickStore';
