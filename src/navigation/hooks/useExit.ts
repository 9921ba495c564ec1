import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import type { ParamsOf, RouteName } from '@/core/navigation/routeParams';
import { toast } from '@/core/toast';

interface IExitTo<Name extends RouteName> {
  route: Name;
  params?: ParamsOf<Name>;
  /** Tells the customer why they don't get where they were going. */
  warning?: string;
}

export type IExit = { [Name in RouteName]: IExitTo<Name> }[RouteName];

/** Puts another screen in the place of this one, once, as soon as there is an exit. */
export function useExit(exit?: IExitTo<RouteName>): void {
  const navigation = useNavigation();
  // The stack replaces its uppermost screen, whoever asks.
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!exit || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    navigation.dispatch(RouteActions.replace(exit.route, exit.params));
    if (exit.warning) toast('warning', exit.warning);
  }, [exit, isFocused, navigation]);
}
