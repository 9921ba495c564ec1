import { logError } from '@/core/errors/logError';
import { watchCustomer } from '@/session/customer';
import { fetchCart, useCartStore } from '@/stores/cart';
import { type IReward, type IRewardsData, useRewardsStore } from '@/stores/payments';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { askForRewards } from './rewardRequests';

const NO_REWARDS = 'No rewards in the answer';
const CHANGE_FAILED = 'We could not change your reward. Please try again.';

const { getState: store } = useRewardsStore;

let turn = 0;
/** The choice that the cart's amounts are for, while another one is being applied. */
let lastApplied: IReward | null = null;

/** Voids the requests that are under way, and tells afterwards whether nothing has come since. */
function takeTurn(): () => boolean {
  const mine = ++turn;
  const isSameCustomer = watchCustomer();
  return () => turn === mine && isSameCustomer();
}

function takeAnswer(answer: IRewardsData): void {
  store().setRewardsData(answer);
  if (answer.paymentInfo) useCartStore.getState().setCartPaymentInfo(answer.paymentInfo);
}

/** The offer for a cart, which starts without a choice. */
export async function loadRewards(amount: number): Promise<void> {
  const isLatest = takeTurn();
  try {
    const answer = await askForRewards(amount);
    if (!isLatest()) return;
    store().resetSelectedReward();
    if (!answer) {
      store().setRewardsData(null);
      throw new Error(NO_REWARDS);
    }
    takeAnswer(answer);
    analytics.trigger(EVENT_MAP.TWID_PAYMENT_ELIGIBILITY, answer.analyticsData);
  } catch (error) {
    logError(error, { context: 'useInitialRewardsData' });
  }
}

/** Chooses a reward, or none, and brings the amounts that go with it. */
export async function applyReward(choice: IReward | null, amount?: number): Promise<void> {
  const isLatest = takeTurn();
  if (!store().applying) lastApplied = store().selectedReward;
  useRewardsStore.setState({ selectedReward: choice, applying: true });
  const isWanted = () => isLatest() && store().applying;
  try {
    const answer = await askForRewards(amount, choice?.rewardId);
    if (!answer) throw new Error(NO_REWARDS);
    if (isWanted()) takeAnswer(answer);
  } catch (error) {
    if (!isWanted()) return;
    store().setSelectedReward(lastApplied);
    apiErrorToastAndEvent({ error, showToast: true, toastMsg: CHANGE_FAILED });
  }
  if (isLatest()) store().setApplying(false);
}

/** Ends the choice and what is under way. A cart that still holds the reward's amounts gets its own back. */
export function dropReward(): void {
  takeTurn();
  const { selectedReward, applying, rewardsData } = store();
  const held = useCartStore.getState().cart.checkoutInfo?.paymentInfo;
  useRewardsStore.setState({ selectedReward: null, applying: false });
  if ((selectedReward || applying) && held && held === rewardsData?.paymentInfo) void fetchCart();
}
