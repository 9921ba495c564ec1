export { checkBnplEligibility, shouldDoEligibilityCheck } from './payLater';
export { useAppPresenceStore } from './useAppPresenceStore';
export { usePaymentEligibilityStore } from './usePaymentEligibilityStore';
