import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Counts down from when the view first shows, and calls `onEnd` once, at 0. Each tick looks at the clock, as timers
 * stand still while the app is in the background.
 */
export function useSecondsLeft(seconds: number, onEnd?: () => void): number {
  const [endsAt] = useState(() => Date.now() + seconds * 1000);
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isOver = secondsLeft <= 0;
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (isOver) return undefined;
    function tick() {
      const byClock = Math.round((endsAt - Date.now()) / 1000);
      // A clock that is set back gives no time back.
      setSecondsLeft((left) => Math.max(0, Math.min(left - 1, byClock)));
    }
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isOver, endsAt]);
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  return secondsLeft;
}
