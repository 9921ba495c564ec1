import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { HabitTabPageData } from '../home/habitHomeRequests';
import { canTrackSteps, syncSteps } from './syncSteps';
import { useRookSDK } from './useRookSDK';

/** Sends the day's steps whenever the customer looks at their tasks. */
export function useHealthSync({ patientId, sendRookData, previousDayDate }: HabitTabPageData): void {
  const [{ isRookConfigurationReady, isRookVariableReady }] = useRookSDK();
  const isFocused = useIsFocused();
  const sync = useEffectEvent((id: string) => {
    if (isRookConfigurationReady) void syncSteps(id, { canRead: isRookVariableReady });
  });
  useEffect(() => {
    if (canTrackSteps() && isFocused && sendRookData && patientId) sync(patientId);
  }, [isFocused, patientId, previousDayDate, sendRookData]);
}
