import { useEffect, useState } from 'react';

/** In milliseconds. */
const LONGEST_WAIT = 8000;

/** For what keeps the customer from going on, such as a waiting overlay: true while `isWaiting` is, but not for long. */
export function useShortWait(isWaiting: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsOver(true), LONGEST_WAIT);
    return () => {
      clearTimeout(timer);
      setIsOver(false);
    };
  }, [isWaiting]);
  return isWaiting && !isOver;
}
