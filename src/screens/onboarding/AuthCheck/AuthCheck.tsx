import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { routeBehindLogin } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import Loading from '@/lumo/src/components/common/Loading';
import { textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

import { leaveFor } from '../leaveFor';
import { routeTo } from '../routeTo';

function readTarget(routeParams: object = {}) {
  const { target, targetScreen, ...params }: Readonly<Record<string, unknown>> = { ...routeParams };
  return routeTo(textOf(target) || SCREENS.ROOT, targetScreen, params);
}

/** For links and actions that lead to a screen behind the login. */
export function AuthCheck(screen: IScreenProps) {
  // Until then a customer of the last run looks like a guest.
  const isUserKnown = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const decide = useEffectEvent(() => {
    const { name, params } = routeBehindLogin(readTarget(screen.route.params));
    leaveFor(screen, StackActions.replace(name, params));
  });
  useEffect(() => {
    if (isUserKnown) decide();
  }, [isUserKnown]);
  return <Loading isLoading />;
}
