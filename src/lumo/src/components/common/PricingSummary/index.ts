export {
  type IPaymentSummarySheetProps,
  type IPricingSummaryConfig,
  type IPricingSummaryProps,
  PricingSummary as default,
} from './PricingSummary';
