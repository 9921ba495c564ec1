import { useEffect, useEffectEvent } from 'react';

/** Lets the customer type at once: some milliseconds after a screen has opened, and again after each loading. */
export function useFocusOnArrival(focus: () => void, pause: number, isLoading = false): void {
  const focusField = useEffectEvent(focus);
  useEffect(() => {
    if (isLoading) return undefined;
    const timer = setTimeout(() => focusField(), pause);
    return () => clearTimeout(timer);
  }, [isLoading, pause]);
}
