/*
 * Loads the page data while a screen that needs it is in focus, reports the page as viewed, and
 * refreshes the wallet after a payment. The loading effects start when a flag turns true, and
 * useEffectEvent lets their bodies use the latest values without running again when those change.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useRawUserStore } from '@/session/user';
import { useDigitalWallet } from '@/stores/app-utilities';
import { fetchChangedWallet } from '@/stores/wallet';

import { useWalletPaymentContext } from '../WalletPaymentContext';
import { report } from './topUpEvents';
import { useWalletRechargePageStaticData } from './useWalletRechargePageStaticData';

function useBalanceAfterTopUp(): void {
  const { state, actions } = useWalletPaymentContext();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  // If the payment succeeds before the user counts as logged in, the refresh waits until both
  // hold.
  const isDue = state.isWalletPaymentSuccess && isLoggedIn;
  // Clearing the success flag turns isDue false again, so the same payment does not lead to a
  // second refresh.
  const refresh = useEffectEvent(() => {
    fetchChangedWallet();
    actions.setIsWalletPaymentSuccess(false);
  });
  useEffect(() => {
    if (isDue) refresh();
  }, [isDue]);
}

/** What both top-up screens do while they show. */
export function useTopUpPage({ fetchesPage = true, fetchesBalance = false }) {
  const [{ isLoading, digitalWalletPageData }, { getDigitalWalletJson }] = useWalletRechargePageStaticData();
  const { displayBalance, fetchDigitalWalletPoints } = useDigitalWallet();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);

  // A tab is never opened anew: after a failure it tries again when the customer comes back.
  const isDue = useIsFocused() && fetchesPage && !digitalWalletPageData;
  // The balance is fetched only along with the page: once the page data is held, coming back to
  // the screen fetches neither.
  const load = useEffectEvent(() => {
    getDigitalWalletJson();
    if (fetchesBalance) fetchDigitalWalletPoints();
  });
  useEffect(() => {
    if (isDue) load();
  }, [isDue]);

  const lumoAnalytics = digitalWalletPageData?.lumoAnalytics;
  // Until the page data arrives, report gets undefined and does nothing.
  useEffect(() => report(lumoAnalytics?.walletViewed), [lumoAnalytics]);
  useBalanceAfterTopUp();
  return {
    isLoading,
    digitalWalletPageData,
    // "0" would tell somebody with money that they have none.
    isBalanceKnown: !isLoggedIn || displayBalance !== '',
  };
}
