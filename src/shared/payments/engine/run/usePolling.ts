import { useEffect, useRef, useSyncExternalStore } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';
import { useOpenPayments } from '@/stores/payments';
import { useIsAppInFront } from '@/utils/useIsAppInFront';

import { POLLING_CONSTANTS } from '../constants';
import { leaveUnconfirmed } from './outcomes';
import { usePayRun } from './payRun';
import { hasArrived, isWaitingScreenOpen } from './screens';
import { pollPayments, settleOverduePayments } from './status';

/** How long the status may lag behind a provider that is done, in milliseconds. */
const PATIENCE = 6000;

function onScreensChange(onChange: () => void) {
  const stops = [navigationRef.addListener('ready', onChange), navigationRef.addListener('state', onChange)];
  return () => stops.forEach((stop) => stop());
}

/** The engine's clock: asks about the open payments while the app is in front, and ends a wait that leads nowhere. */
export function usePolling(): void {
  const isInFront = useIsAppInFront();
  const isArrived = useSyncExternalStore(onScreensChange, hasArrived);
  const isWaiting = useSyncExternalStore(onScreensChange, isWaitingScreenOpen);
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const mayAsk = isInFront && isArrived && isLoggedIn;

  const hasAskedAtStart = useRef(false);
  useEffect(() => {
    if (!mayAsk) return;
    if (!hasAskedAtStart.current) void settleOverduePayments();
    hasAskedAtStart.current = true;
    pollPayments({ isUrgent: true });
  }, [mayAsk]);

  const isAnyWatched = useOpenPayments(({ payments }) => payments.some(({ isOverdue }) => !isOverdue));
  useEffect(() => {
    if (!mayAsk || !isAnyWatched) return undefined;
    const timer = setInterval(() => pollPayments(), POLLING_CONSTANTS.POLLING_INTERVAL);
    return () => clearInterval(timer);
  }, [mayAsk, isAnyWatched]);

  // The phone may lose a payment app's answer, and nobody could pay for as long as it is waited for.
  useEffect(() => {
    if (!isWaiting) return undefined;
    return () =>
      usePayRun.setState(({ attempt }) => (attempt?.orderId ? { attempt: { ...attempt, isProviderDone: true } } : {}));
  }, [isWaiting]);

  const awaited = usePayRun(({ attempt }) => (attempt?.isProviderDone ? attempt.orderId : undefined));
  useEffect(() => {
    if (!awaited || isWaiting || !isInFront) return undefined;
    const timer = setTimeout(() => leaveUnconfirmed(awaited), PATIENCE);
    return () => clearTimeout(timer);
  }, [awaited, isWaiting, isInFront]);
}
