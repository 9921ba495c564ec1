export { PartialCodBanner } from './PartialCodBanner';
export { paymentFailedData, PaymentFailModal } from './PaymentFailModal';
export { PaymentV2 } from './PaymentV2';
export { PAYMENT_SECTION_TYPES } from './sectionTypes';
export { useCODEligibility } from './useCODEligibility';
