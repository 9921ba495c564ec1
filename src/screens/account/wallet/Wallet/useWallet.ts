import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { nextMoment } from '@/core/answers';
import { fetchResource } from '@/core/http';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { list } from '@/core/shape';
import { usePageInFront } from '@/session/changes';
import { endsScreen } from '@/session/launch-failure';
import { useRawUserStore } from '@/session/user';
import { widgetNode } from '@/widgets/pageShapes';

export const walletPage = list(widgetNode);

async function fetchWalletPage() {
  const askedAt = nextMoment();
  const { isError, message, data } = await fetchResource(API_URL.WALLET_DETAIL);
  if (isError) throw new Error(message);
  const page = walletPage(data)?.filter(({ type }) => type !== 'REFERRAL_BANNER');
  if (!page?.length) throw new Error('The answer holds no wallet page.');
  return { widgets: page, askedAt };
}

const viewAll = () => navigate(SCREENS.MY_PROFILE_WALLET_TRANSACTIONS);

/** Asked anew at each visit: as a tab the page stays mounted, while orders and refunds change the balance. */
export function useWallet() {
  const { id, isLoggedIn } = useRawUserStore(({ user }) => user);
  const isFocused = useIsFocused();
  const { data, error, isLoading, isFetching, refetch } = useQuery({
    queryKey: ['profile-wallet', id],
    queryFn: fetchWalletPage,
    enabled: isLoggedIn && isFocused,
    gcTime: 0,
  });
  const hasFailed = endsScreen(error, data);
  const isOutdated = error !== null && !hasFailed;
  usePageInFront(() => isLoggedIn && refetch(), { isFetching, isOutdated });
  return [
    { ...data, isLoading, hasFailed: hasFailed && !isFetching, isOutdated },
    { viewAll, retry: () => void refetch() },
  ] as const;
}
