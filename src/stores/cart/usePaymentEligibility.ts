import { useRawUserStore } from '@/session/user';

import {
  checkAllEligibility,
  checkBnplEligibility,
  getSimplBnplWalletList,
  isEligibilityCheckDue,
  useAppPresenceStore,
  usePaymentEligibilityStore,
} from '../payment-eligibility';
import { useCartStore } from './useCartStore';

/** How the customer may pay for the cart or, with the type "wallet", for a top-up of `amount` rupees. */
export function usePaymentEligibility({ type = '', amount = 0, isCartLoading = false } = {}) {
  const { eligibilityData, isEligibilityCallBeingMade, hasEligibilityCallBeenMade, setHasEligibilityCallBeenMade } =
    usePaymentEligibilityStore();
  const isCustomerKnown = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && user.isLoggedIn);
  const isCredChecked = useAppPresenceStore(({ cred }) => cred.presenceChecked);
  const totalItems = useCartStore(({ cart }) => cart.totalItems);
  const facts = { isCustomerKnown, isCredChecked, isCartLoading, type, totalItems };

  const state = {
    eligibilityData,
    isEligibilityCallBeingMade,
    hasEligibilityCallBeenMade,
    shouldDoEligibilityCheck: isEligibilityCheckDue(facts),
  };
  const actions = {
    checkAllEligibility: () => checkAllEligibility({ type, amount }),
    checkBnplEligibility: () => checkBnplEligibility({ type, amount }),
    getSimplBnplWalletList: () => getSimplBnplWalletList({ type, amount }),
    setHasEligibilityCallBeenMade,
  };
  return [state, actions] as const;
}
