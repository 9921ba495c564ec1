export { handleInitializeAppPresenceChecks, useInitiateAppPresenceChecks } from './appPresenceChecks';
export {
  checkAllEligibility,
  checkBnplEligibility,
  getSimplBnplWalletList,
  isEligibilityCheckDue,
  shouldDoEligibilityCheck,
} from './eligibilityChecks';
export { askCred } from './eligibilityRequests';
export { type AppPresenceEntry, useAppPresenceStore } from './useAppPresenceStore';
export { type EligibilityData, usePaymentEligibilityStore } from './usePaymentEligibilityStore';
