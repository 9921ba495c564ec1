import { logError } from '@/core/errors/logError';
import { useRawUserStore } from '@/session/user';

import { askCred, askForLinkedWallets, askLenders, type IPurchase, TOP_UP } from './eligibilityRequests';
import { useAppPresenceStore } from './useAppPresenceStore';
import { type EligibilityData, usePaymentEligibilityStore, watchEligibility } from './usePaymentEligibilityStore';

const { getState: store } = usePaymentEligibilityStore;

interface ICheckFacts {
  /** Logged in, and not being asked for anew. */
  isCustomerKnown: boolean;
  isCredChecked: boolean;
  isCartLoading: boolean;
  totalItems: number;
  type?: string;
}

/** Whether the lenders can tell how this customer may pay. */
export const isEligibilityCheckDue = (facts: ICheckFacts): boolean =>
  facts.isCustomerKnown &&
  facts.isCredChecked &&
  !facts.isCartLoading &&
  (facts.type === TOP_UP || facts.totalItems > 0);

/** The same for the cart, outside the views. */
export function shouldDoEligibilityCheck(state: { isCartLoading: boolean; cart: { totalItems: number } }): boolean {
  const { isUserHydration, user } = useRawUserStore.getState();
  return isEligibilityCheckDue({
    isCustomerKnown: !isUserHydration && user.isLoggedIn,
    isCredChecked: useAppPresenceStore.getState().cred.presenceChecked,
    isCartLoading: state.isCartLoading,
    totalItems: state.cart.totalItems,
  });
}

/** What was known stays. */
function tellNothing(error: unknown): Partial<EligibilityData> {
  logError(error, { context: 'getSimplBnplEligibility' });
  return {};
}

/** Keeps what the answer tells, and resolves to that. */
async function keep(answer: Promise<Partial<EligibilityData>>): Promise<Partial<EligibilityData>> {
  const isStillAsked = watchEligibility();
  try {
    const told = await answer;
    if (!isStillAsked()) return {};
    store().setEligibilityData(told);
    return told;
  } catch (error) {
    return tellNothing(error);
  }
}

export async function getSimplBnplWalletList(purchase: IPurchase = {}): Promise<void> {
  await keep(askForLinkedWallets(purchase));
}

async function check(answer: Promise<Partial<EligibilityData>>, purchase: IPurchase): Promise<void> {
  if (purchase.type === TOP_UP) usePaymentEligibilityStore.setState({ isAboutTopUp: true });
  const { simplData, lazyPayData } = await keep(answer);
  if (simplData?.isSimplBnplEligible || lazyPayData?.isLazyPayEligible) void getSimplBnplWalletList(purchase);
}

/** Asks again whether the customer may pay later, as after a change of the amount. */
export const checkBnplEligibility = (purchase: IPurchase = {}): Promise<void> => check(askLenders(purchase), purchase);

/** Asks the lenders and CRED. A payment page waits for its end, whether it works or not. */
export async function checkAllEligibility(purchase: IPurchase = {}): Promise<void> {
  const isStillAsked = watchEligibility();
  store().setIsEligibilityCallBeingMade(true);
  // Kept together, since a product's page chooses among them once. One that fails takes no other along.
  const answers = Promise.all([
    askLenders(purchase).catch(tellNothing),
    askCred().then((credData) => ({ credData }), tellNothing),
  ]);
  await check(
    answers.then(([payLater, cred]) => ({ ...payLater, ...cred })),
    purchase,
  );
  if (!isStillAsked()) return;
  store().setHasEligibilityCallBeenMade(true);
  store().setIsEligibilityCallBeingMade(false);
}
