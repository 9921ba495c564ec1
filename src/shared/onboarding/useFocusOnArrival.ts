import { useEffect, useEffectEvent } from 'react';

/** Until the screen has moved in and the loader has faded, the field wouldn't keep the focus. */
const PAUSE = 500;

/** Lets the customer type at once: when a screen has opened, and again after each loading. */
export function useFocusOnArrival(focus: () => void, isLoading = false, pause = PAUSE): void {
  const focusField = useEffectEvent(focus);
  useEffect(() => {
    if (isLoading) return undefined;
    const timer = setTimeout(() => focusField(), pause);
    return () => clearTimeout(timer);
  }, [isLoading, pause]);
}
