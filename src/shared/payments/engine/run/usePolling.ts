import { useEffect, useSyncExternalStore } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';
import { countDay, useOpenPayments } from '@/stores/payments';
import { useIsAppInFront } from '@/utils/useIsAppInFront';

import { POLLING_CONSTANTS } from '../constants';
import { leaveUnconfirmed } from './outcomes';
import { enterStage, giveUpOrdering, usePayRun } from './payRun';
import { hasArrived, isInFront, isWaitingScreenInFront } from './screens';
import { askAboutPayments, isRecent, pollPayments } from './status';

const { POLLING_INTERVAL, POLLING_TIMEOUT } = POLLING_CONSTANTS;
/** How long the customer waits for an order's confirmation, and then anew for a payment's status, in milliseconds. */
const PATIENCE = 6000;

function onScreensChange(onChange: () => void) {
  const stops = [navigationRef.addListener('ready', onChange), navigationRef.addListener('state', onChange)];
  return () => stops.forEach((stop) => stop());
}

/** The customer is on a page of ours, so no provider covers it, whether it has told of its end or not. */
export function endProviderVisit(): void {
  const { attempt } = usePayRun.getState();
  if (attempt?.stage === 'paying') enterStage(attempt.id, 'settling');
}

/** Whoever has gone on from the page that pays isn't kept waiting. */
function letGo(): void {
  const { attempt } = usePayRun.getState();
  if (!attempt || isInFront(attempt.payer)) return;
  giveUpOrdering();
  endProviderVisit();
}

/** Whether a screen waits for a payment that is made in another app. */
export const useIsWaiting = (): boolean => useSyncExternalStore(onScreensChange, isWaitingScreenInFront);

/** The engine's clock: asks about the open payments while the app is in front, and ends a wait that leads nowhere. */
export function usePolling(): void {
  const isAppInFront = useIsAppInFront();
  const isArrived = useSyncExternalStore(onScreensChange, hasArrived);
  const isWaiting = useIsWaiting();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const mayAsk = isAppInFront && isArrived && isLoggedIn;
  useEffect(() => {
    if (!mayAsk) return;
    countDay();
    askAboutPayments();
  }, [mayAsk]);

  const awaited = usePayRun(({ attempt }) =>
    attempt && ['placing', 'settling'].includes(attempt.stage) ? attempt.id : undefined,
  );
  // Each return, each new payment and each provider that is done begins the time of the poll anew.
  const latest = useOpenPayments(({ payments }) => payments.findLast(isRecent)?.id);
  useEffect(() => {
    if (!mayAsk || !latest) return undefined;
    let roundsLeft = POLLING_TIMEOUT / POLLING_INTERVAL;
    const timer = setInterval(() => {
      pollPayments();
      roundsLeft -= 1;
      if (roundsLeft === 0) clearInterval(timer);
    }, POLLING_INTERVAL);
    return () => clearInterval(timer);
  }, [mayAsk, latest, awaited]);

  useEffect(() => onScreensChange(letGo), []);
  // The phone may lose a payment app's answer, and nobody could pay for as long as it is waited for.
  useEffect(() => (isWaiting ? endProviderVisit : undefined), [isWaiting]);

  const isUnplaced = usePayRun(({ attempt, unplaced }) => Boolean(attempt && unplaced[attempt.id]));
  useEffect(() => {
    if (!awaited || isWaiting || !isAppInFront) return undefined;
    const timer = setTimeout(() => leaveUnconfirmed(awaited), PATIENCE);
    return () => clearTimeout(timer);
  }, [awaited, isUnplaced, isWaiting, isAppInFront]);
}
