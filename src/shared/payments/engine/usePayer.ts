import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

import { useModalsGone } from '@/lumo/src/components/common/AppModal';
import { callPaymentWatcher } from '@/stores/payments';

import type { IPayer } from './run/payRun';

type Listeners = Pick<IPayer, 'onSuccess' | 'onSetback'>;

/** The calling screen as the engine knows it: a payment outlives renders, and may outlive the screen. */
export function usePayer(listeners: Listeners): IPayer {
  const routeKey = use(NavigationRouteContext)?.key;
  const whenSheetsAreGone = useModalsGone();
  const latest = useRef<Listeners | undefined>(undefined);
  useEffect(() => {
    latest.current = listeners;
    return () => {
      latest.current = undefined;
    };
  });
  useEffect(callPaymentWatcher, []);
  return {
    routeKey,
    isThere: () => latest.current !== undefined,
    onSuccess: (result, amount) => latest.current?.onSuccess(result, amount),
    onSetback: (setback) => latest.current?.onSetback(setback),
    whenSheetsAreGone,
  };
}
