import { useEffect, useEffectEvent, useState } from 'react';

/** Counts down from when the view first shows, and calls `onEnd` once, at 0. */
export function useSecondsLeft(seconds: number, onEnd?: () => void): number {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isOver = secondsLeft <= 0;
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setSecondsLeft((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  return secondsLeft;
}
