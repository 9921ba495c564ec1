export { type IPaymentSummaryV2Props, PaymentSummaryV2 } from './PaymentSummaryV2';
export { type IPaymentSummaryV2BSProps, PaymentSummaryV2BS } from './PaymentSummaryV2BS';
export { Separator } from './Separator';
