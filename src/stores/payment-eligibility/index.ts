export { handleInitializeAppPresenceChecks } from './appPresenceChecks';
export {
  checkAllEligibility,
  checkBnplEligibility,
  getSimplBnplWalletList,
  isEligibilityCheckDue,
  shouldDoEligibilityCheck,
} from './eligibilityChecks';
export { askCred } from './eligibilityRequests';
export { useAppPresenceStore } from './useAppPresenceStore';
export { type EligibilityData, usePaymentEligibilityStore } from './usePaymentEligibilityStore';
