import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { routeBehindLogin } from '@/actions';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { record, text } from '@/core/shape';
import ConsultAppShell from '@/lumo/src/components/common/ConsultAppShell';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

export const linkParams = record({ url: text });

/** Where a link to an order leads: on to its web page, through the login if need be. */
export function OrderDetailsInterstitial({ navigation, route }: IScreenProps) {
  const url = linkParams(route.params)?.url ?? '';
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  // A replacement hits whichever screen is on top.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const { name, params } = isGuest
      ? routeBehindLogin({ name: SCREENS.ORDER_DETAILS_INTERSTITIAL, params: { url } })
      : { name: SCREENS.WEBPAGE, params: { url, from: 'LUMO', type: 'WebPage' } };
    navigation.dispatch(RouteActions.replace(name, params));
  }, [isFocused, isGuest, navigation, url]);
  return <ConsultAppShell />;
}
