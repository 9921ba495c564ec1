import { useDigitalWallet } from '@/stores/app-utilities';

/** What follows a reward or a swipe: the page and the wallet are fetched again. */
export function useRewardReload(reloadPage: () => unknown) {
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  return (options?: { skipRefresh?: boolean }): void => {
    if (options?.skipRefresh === true) return;
    reloadPage();
    fetchDigitalWalletPoints();
  };
}
