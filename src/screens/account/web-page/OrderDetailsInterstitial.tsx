import { routeBehindLogin } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { record, text } from '@/core/shape';
import ConsultAppShell from '@/lumo/src/components/common/ConsultAppShell';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

export const linkParams = record({ url: text });

/** Where a link to an order leads: on to its web page, through the login if need be. */
export function OrderDetailsInterstitial({ route }: IScreenProps) {
  const url = linkParams(route.params)?.url ?? '';
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  const { name, params } = isGuest
    ? routeBehindLogin({ name: SCREENS.ORDER_DETAILS_INTERSTITIAL, params: { url } })
    : { name: SCREENS.WEBPAGE, params: { url, from: 'LUMO', type: 'WebPage' } };
  useExit({ route: name, params });
  return <ConsultAppShell />;
}
