import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { number, record } from '@/core/shape';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';

const pointsAnswer = record({ balance: number });

/** After a failure the points stay as they were. */
export async function fetchWalletPoints(): Promise<void> {
  if (!checkIsLoggedIn()) return;
  const answer = await fetchResource(API_URL.WALLET_POINTS).catch(() => undefined);
  if (!answer || answer.isError) return;
  useRawUserStore.getState().updateUserStore({ user: { walletPoints: pointsAnswer(answer.data)?.balance ?? 0 } });
}

const actions = { fetchWalletPoints };

export function useWalletPoints() {
  const walletPoints = useRawUserStore(({ user }) => user.walletPoints);
  return { state: { walletPoints }, actions };
}
