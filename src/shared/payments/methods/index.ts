export { PartialCodBanner } from './PartialCodBanner';
export { paymentFailedData, PaymentFailModal } from './PaymentFailModal';
export { PaymentV2 } from './PaymentV2';
export { useCODEligibility } from './useCODEligibility';
