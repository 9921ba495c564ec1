import { mapValues } from 'es-toolkit';
import { useEffect, useState } from 'react';

const SECOND = 1000;

/** Each at least two digits long. */
export type ICountDownTime = Record<'days' | 'hours' | 'minutes' | 'seconds', string>;

const secondsUntil = (target: number) => Math.max(0, Math.floor((target - Date.now()) / SECOND)) || 0;

function partsOf(seconds: number): ICountDownTime {
  const parts = {
    days: seconds / 86_400,
    hours: (seconds / 3600) % 24,
    minutes: (seconds / 60) % 60,
    seconds: seconds % 60,
  };
  return mapValues(parts, (part) => String(Math.floor(part)).padStart(2, '0'));
}

/**
 * Counts down to `target`, in milliseconds since the epoch. Each tick looks at the clock, as timers stand still while
 * the app is in the background. Once finished, it stays so for the life of the view.
 */
export function useCountDown(target: number): { time: ICountDownTime; isFinished: boolean } {
  const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(target));
  const [isFinished, setIsFinished] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function tick() {
      const left = target - Date.now();
      setSecondsLeft(secondsUntil(target));
      // The next tick comes just as the next second shows, so that none is passed over.
      if (left > 0) timer = setTimeout(tick, Math.min(left, (left % SECOND) + 1));
      else setIsFinished(true);
    }
    tick();
    return () => clearTimeout(timer);
  }, [target]);

  return { time: partsOf(secondsLeft), isFinished };
}
