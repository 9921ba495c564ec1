import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { goBack } from '@/actions';
import { namedRoute } from '@/core/navigation/namedRoute';
import { RouteActions } from '@/core/navigation/routeActions';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

import { leaveFor } from '../leaveFor';
import type { ILoginRequest } from './loginRequest';

/**
 * Takes the customer to where they were going, as soon as they are logged in. What a link has opened above the login
 * meanwhile stays until they come back from it.
 */
export function useLeaveLogin(screen: IScreenProps, request: ILoginRequest, isSignUp: boolean): void {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const [wasLoggedIn] = useState(isLoggedIn);
  const isFocused = useIsFocused();

  const leave = useEffectEvent(() => {
    const { isForwarding, isReturning, loginRoute, signUpRoute, params } = request;
    if (!isForwarding && (isReturning || wasLoggedIn)) return goBack(screen.navigation);
    const route = namedRoute(isSignUp && !isForwarding ? signUpRoute : loginRoute, params);
    leaveFor(screen, route && RouteActions.popTo(route.name, route.params, { merge: true }));
  });
  useEffect(() => {
    if (isLoggedIn && isFocused) leave();
  }, [isLoggedIn, isFocused]);
}
