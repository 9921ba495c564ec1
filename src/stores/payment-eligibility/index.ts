export { usePaymentEligibilityStore } from './usePaymentEligibilityStore';
