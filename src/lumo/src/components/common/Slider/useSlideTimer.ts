import { useEffect, useEffectEvent } from 'react';

import { useIsInSight } from '../../../hooks';

interface Row {
  activeIndex: number;
  length: number;
  /** Milliseconds that each slide has, whether the timer or a finger brought it into view. */
  period: number;
  isOn?: boolean;
  /** Gets the next slide; after the last one comes the first. */
  onTimeUp: (next: number) => void;
}

/** For rows that move on by themselves while somebody can see them. */
export function useSlideTimer({ activeIndex, length, period, isOn = true, onTimeUp }: Row): void {
  const moveOn = useEffectEvent(() => onTimeUp((activeIndex + 1) % length));
  const isInSight = useIsInSight();
  useEffect(() => {
    if (!isOn || !isInSight || length < 2) return;
    const timer = setInterval(() => moveOn(), period);
    return () => clearInterval(timer);
  }, [activeIndex, length, period, isOn, isInSight]);
}
