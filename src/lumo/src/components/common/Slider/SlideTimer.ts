import { useEffect, useEffectEvent } from 'react';

import { useIsInSight } from '../../../hooks';

interface ISlideTimerProps {
  activeIndex: number;
  length: number;
  /** Milliseconds that each slide has, whether the timer or a finger brought it into view. */
  period: number;
  isOn?: boolean;
  /** Gets the next slide; after the last one comes the first. */
  onTimeUp: (next: number) => void;
}

/**
 * Moves a row on by itself while somebody can see it. It is a view and no hook, since the whole row would be drawn each
 * time that another screen covers it.
 */
export function SlideTimer({ activeIndex, length, period, isOn = true, onTimeUp }: ISlideTimerProps): null {
  const moveOn = useEffectEvent(() => onTimeUp((activeIndex + 1) % length));
  const isInSight = useIsInSight();
  useEffect(() => {
    if (!isOn || !isInSight || length < 2) return;
    const timer = setInterval(() => moveOn(), period);
    return () => clearInterval(timer);
  }, [activeIndex, length, period, isOn, isInSight]);
  return null;
}
