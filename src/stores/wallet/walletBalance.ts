import { create } from 'zustand';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { number, orElse, record, text } from '@/core/shape';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';

export const walletAnswer = record({ balance: orElse(number, 0), displayBalance: orElse(text, '') });

const UNSAID = { balance: 0, displayBalance: '' };
/** A balance as the back end last worded it. */
const useWording = create(() => UNSAID);

function setBalance(wording: typeof UNSAID): void {
  useWording.setState(wording);
  useRawUserStore.getState().updateUserStore({ user: { walletPoints: wording.balance } });
}

export const clearWalletPoints = (): void => setBalance(UNSAID);

let questions = 0;
/** The latest question whose answer counts. An earlier one that is answered after it tells of the time before. */
let answered = 0;

/** After a failure the last balance stays: ₹0 would frighten somebody who has just paid. */
export async function fetchWalletPoints(): Promise<void> {
  if (!checkIsLoggedIn()) return;
  const question = ++questions;
  try {
    const { data, isError, message } = await fetchResource(API_URL.DISPLAY_WALLET_POINTS);
    const wallet = isError ? undefined : walletAnswer(data);
    if (!wallet) throw new Error(message || 'Invalid response.');
    if (question < answered) return;
    answered = question;
    setBalance(wallet);
  } catch (error) {
    logError(error, { context: 'fetchWalletPoints' });
  }
}

/** The points of the user record, which every answer about the customer renews, and how they read. */
export function useWalletBalance(): typeof UNSAID {
  const balance = useRawUserStore(({ user }) => user.walletPoints);
  const wording = useWording();
  if (wording.balance === balance) return wording;
  const minimumFractionDigits = Number.isInteger(balance) ? 0 : 2;
  return { balance, displayBalance: balance > 0 ? balance.toLocaleString('en-IN', { minimumFractionDigits }) : '' };
}
