import { useRawUserStore } from '@/session/user';

import { fetchWalletPoints } from '../wallet';

const actions = { fetchWalletPoints };

export function useWalletPoints() {
  const walletPoints = useRawUserStore(({ user }) => user.walletPoints);
  return { state: { walletPoints }, actions };
}
