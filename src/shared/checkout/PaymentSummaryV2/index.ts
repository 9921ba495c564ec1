export { PaymentSummaryV2 } from './PaymentSummaryV2';
export { PaymentSummaryV2BS } from './PaymentSummaryV2BS';
