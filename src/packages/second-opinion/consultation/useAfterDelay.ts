import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** The time runs only while the screen has the focus, and anew after each return: the step would hit another screen. */
export function useAfterDelay(milliseconds: number, step: () => void, isDue = true): void {
  const isRunning = useIsFocused() && isDue;
  const take = useEffectEvent(step);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => take(), milliseconds);
    return () => clearTimeout(timer);
  }, [isRunning, milliseconds]);
}
