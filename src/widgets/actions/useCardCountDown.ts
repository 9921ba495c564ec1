import { useState } from 'react';

import { amount } from '@/core/shape';

interface ICountDown {
  /** When it ends, in milliseconds since the epoch. */
  timer: number;
  showTimer: boolean;
}

const NONE: ICountDown = { timer: 0, showTimer: false };
const countDownOf = (duration: number): ICountDown => ({ timer: Date.now() + duration, showTimer: true });

/** Starts with the card and anew with each other `timer` (in milliseconds), and whenever an answer asks for it. */
export function useCardCountDown(timer: unknown) {
  const duration = amount(timer) ?? 0;
  const [timerData, setTimerData] = useState(() => (duration ? countDownOf(duration) : NONE));
  const [lastDuration, setLastDuration] = useState(duration);
  if (duration !== lastDuration) {
    setLastDuration(duration);
    if (duration) setTimerData(countDownOf(duration));
  }
  return {
    duration,
    timerData,
    startCountDown: (wait: number) => setTimerData(countDownOf(wait)),
    stopCountDown: () => setTimerData(NONE),
  };
}
