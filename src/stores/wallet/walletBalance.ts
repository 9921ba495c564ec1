import { create } from 'zustand';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { number, orElse, record, type Shape, text } from '@/core/shape';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';

const pointsAnswer = record({ balance: orElse(number, 0) });
export const walletAnswer = record({ ...pointsAnswer.fields, displayBalance: orElse(text, '') });

const NO_WALLET = { balance: 0, displayBalance: '' };
/** The wallet as it is shown, in the back end's words. */
export const useWalletBalance = create(() => NO_WALLET);

export const clearDigitalWalletPoints = (): void => useWalletBalance.setState(NO_WALLET);

let questions = 0;
/** By address, the latest question that has been answered. An earlier one that ends after it tells of the time before. */
const answered = new Map<string, number>();

async function ask<T>(address: string, shape: Shape<T>, tell: (answer?: T) => void): Promise<void> {
  if (!checkIsLoggedIn()) return;
  const question = ++questions;
  const isOld = () => question < (answered.get(address) ?? 0);
  try {
    const { data, isError, message } = await fetchResource(address);
    const answer = isError ? undefined : shape(data);
    if (!answer) throw new Error(message || 'Invalid response.');
    if (isOld()) return;
    answered.set(address, question);
    tell(answer);
  } catch (error) {
    logError(error, { context: 'fetchWalletPoints' });
    if (!isOld()) tell();
  }
}

/** What the top bar, the profile and the top-ups show. */
export const fetchDigitalWalletPoints = (): Promise<void> =>
  ask(API_URL.DISPLAY_WALLET_POINTS, walletAnswer, (wallet = NO_WALLET) => useWalletBalance.setState(wallet));

/** What an order can be paid with. */
export const fetchWalletPoints = (): Promise<void> =>
  ask(API_URL.WALLET_POINTS, pointsAnswer, (answer) => {
    const { user, updateUserStore } = useRawUserStore.getState();
    // A new record has much of the app drawn again, and the balance is asked for with every visit of the cart.
    if (answer && user.walletPoints !== answer.balance) updateUserStore({ user: { walletPoints: answer.balance } });
  });

/** After an order, a refund or a top-up. */
export function fetchChangedWallet(): void {
  void fetchDigitalWalletPoints();
  void fetchWalletPoints();
}
