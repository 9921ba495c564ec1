import { useEffect, useEffectEvent } from 'react';

import { useIsBehind } from '@/lumo/src/components/common/WaitingPage';

import type { HabitTabPageData } from '../home/habitHomeRequests';
import { canTrackSteps, syncSteps } from './syncSteps';
import { useRookSDK } from './useRookSDK';

/** Sends the day's steps whenever the customer looks at their tasks: after each load, which ends their skeleton. */
export function useHealthSync({ patientId, sendRookData, previousDayDate }: HabitTabPageData): void {
  const [{ isRookConfigurationReady, isRookVariableReady }] = useRookSDK();
  const isBehind = useIsBehind();
  const sync = useEffectEvent((id: string) => {
    if (isRookConfigurationReady) void syncSteps(id, { canRead: isRookVariableReady });
  });
  useEffect(() => {
    if (canTrackSteps() && !isBehind && sendRookData && patientId) sync(patientId);
  }, [isBehind, patientId, previousDayDate, sendRookData]);
}
