import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { nextMoment } from '@/core/answers';
import { fetchResource } from '@/core/http';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { list } from '@/core/shape';
import { usePageInFront } from '@/session/changes';
import { useRawUserStore } from '@/session/user';
import { widgetNode } from '@/widgets/pageShapes';

export const walletPage = list(widgetNode);

async function fetchWalletPage() {
  const askedAt = nextMoment();
  const { isError, message, data } = await fetchResource(API_URL.WALLET_DETAIL);
  if (isError) throw new Error(message);
  const widgets = walletPage(data)?.filter(({ type }) => type !== 'REFERRAL_BANNER');
  return { widgets, askedAt };
}

const viewAll = () => navigate(SCREENS.MY_PROFILE_WALLET_TRANSACTIONS);

/** Asked anew at each visit: as a tab the page stays mounted, while orders and refunds change the balance. */
export function useWallet() {
  const { id, isLoggedIn } = useRawUserStore(({ user }) => user);
  const isFocused = useIsFocused();
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['profile-wallet', id],
    queryFn: fetchWalletPage,
    enabled: isLoggedIn && isFocused,
    gcTime: 0,
  });
  usePageInFront(() => isLoggedIn && refetch(), isFetching);
  const page = isError ? undefined : data;
  return [
    { ...page, isLoading: isFetching && !page, hasFailed: isError && !isFetching },
    { viewAll, retry: () => void refetch() },
  ] as const;
}
