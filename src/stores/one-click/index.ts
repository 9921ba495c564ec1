export {
  type IPaymentOrderData,
  startOneClick,
  useGetPaymentOptionsOneClickStore,
} from './useGetPaymentOptionsOneClickStore';
