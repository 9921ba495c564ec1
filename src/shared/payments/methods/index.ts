export { getPartialCodSections } from './getPartialCodSections';
export { invalidatedSections } from './invalidatedSections';
export { filterMethodsOfCompoundSection, isValidMethod } from './methodRules';
export { type IPartialCodBannerProps, PartialCodBanner } from './PartialCodBanner';
export { type IPaymentFailModalProps, paymentFailedData, PaymentFailModal } from './PaymentFailModal';
export { type IPaymentV2Props, PaymentV2 } from './PaymentV2';
export { PAYMENT_SECTION_TYPES } from './sectionTypes';
export { useCODEligibility } from './useCODEligibility';
