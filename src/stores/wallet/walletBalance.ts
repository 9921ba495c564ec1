import { create } from 'zustand';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { number, orElse, record, type Shape, text } from '@/core/shape';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';

const pointsAnswer = record({ balance: orElse(number, 0) });
export const walletAnswer = record({ ...pointsAnswer.fields, displayBalance: orElse(text, '') });

const UNSAID = { balance: 0, displayBalance: '' };
/** A balance as the back end last worded it. */
const useWording = create(() => UNSAID);

function setPoints(walletPoints: number): void {
  const { user, updateUserStore } = useRawUserStore.getState();
  // A new record has much of the app drawn again, and the balance is asked for with every visit of the cart.
  if (user.walletPoints !== walletPoints) updateUserStore({ user: { walletPoints } });
}

export function clearWalletPoints(): void {
  useWording.setState(UNSAID);
  setPoints(0);
}

let questions = 0;
/** By address, the latest question whose answer counts. An earlier one that is answered after it tells of the time before. */
const answered = new Map<string, number>();

/** After a failure the last balance stays: ₹0 would frighten somebody who has just paid. */
async function ask<T>(address: string, shape: Shape<T>): Promise<T | undefined> {
  if (!checkIsLoggedIn()) return undefined;
  const question = ++questions;
  try {
    const { data, isError, message } = await fetchResource(address);
    const answer = isError ? undefined : shape(data);
    if (!answer) throw new Error(message || 'Invalid response.');
    if (question < (answered.get(address) ?? 0)) return undefined;
    answered.set(address, question);
    return answer;
  } catch (error) {
    logError(error, { context: 'fetchWalletPoints' });
    return undefined;
  }
}

/** What an order can be paid with. */
export async function fetchWalletPoints(): Promise<void> {
  const answer = await ask(API_URL.WALLET_POINTS, pointsAnswer);
  if (answer) setPoints(answer.balance);
}

/** And how the back end words it. */
export async function fetchDigitalWalletPoints(): Promise<void> {
  void fetchWalletPoints();
  const wording = await ask(API_URL.DISPLAY_WALLET_POINTS, walletAnswer);
  if (wording) useWording.setState(wording);
}

/** The points of the user record, which every answer about the customer renews, and how they read. */
export function useWalletBalance(): typeof UNSAID {
  const balance = useRawUserStore(({ user }) => user.walletPoints);
  const wording = useWording();
  const minimumFractionDigits = Number.isInteger(balance) ? 0 : 2;
  const ownWording = balance > 0 ? balance.toLocaleString('en-IN', { minimumFractionDigits }) : '';
  return { balance, displayBalance: wording.balance === balance ? wording.displayBalance : ownWording };
}
