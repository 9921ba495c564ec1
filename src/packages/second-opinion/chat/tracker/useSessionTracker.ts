import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useConsultationStore } from '../../shell/stores/useConsultationStore';
import { getTimerFromDate } from './getTimerFromDate';

const SESSION_TIMER_TICK = 1000;

export type SessionStatus = 'waiting' | 'active' | 'ended_doctor';

export function useSessionTracker(): { currentTimer: string; sessionStatus: SessionStatus } {
  const { status, startedAt } = useConsultationStore((state) => state.consultationData);
  const [now, setNow] = useState(Date.now);
  const isActive = status !== 'READING_CASE';

  useEffect(() => {
    if (!isActive) return undefined;
    const readClock = () => setNow(Date.now());
    let tick = setInterval(readClock, SESSION_TIMER_TICK);
    const changes = AppState.addEventListener('change', (appState) => {
      clearInterval(tick);
      if (appState !== 'active') return;
      readClock();
      tick = setInterval(readClock, SESSION_TIMER_TICK);
    });
    return () => {
      clearInterval(tick);
      changes.remove();
    };
  }, [isActive]);

  return { currentTimer: getTimerFromDate(startedAt, now), sessionStatus: isActive ? 'active' : 'waiting' };
}
