import { noop } from 'es-toolkit';
import { useEffect } from 'react';

import { useRawUserStore } from '@/session/user';

import { useAppUtilities } from './AppUtilitiesContext';

/** Only a logged-in customer has a wallet. The fetching operation changes with the login, so that effects see to it anew. */
export function useDigitalWallet() {
  const { digitalWallet, actions } = useAppUtilities();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  return { ...digitalWallet, fetchDigitalWalletPoints: isLoggedIn ? actions.fetchDigitalWalletPoints : noop };
}

/** Keeps the balance of somebody who has logged out from showing. */
export function useClearDigitalWalletPoints(): void {
  const { digitalWallet, actions } = useAppUtilities();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const { clearDigitalWalletPoints } = actions;
  const isLeftOver = !isLoggedIn && digitalWallet.balance > 0;
  useEffect(() => {
    if (isLeftOver) clearDigitalWalletPoints();
  }, [isLeftOver, clearDigitalWalletPoints]);
}
