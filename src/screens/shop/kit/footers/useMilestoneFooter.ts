import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Milliseconds for which the ring is away when it changes its size. */
const REBUILD_PAUSE = 100;

/** Sizes the ring by the footer's body, above which it rises. 0 while there is no ring. */
export function useMilestoneFooter() {
  const [ring, setRing] = useState({ size: 0, isAway: false });
  useEffect(() => {
    if (!ring.isAway) return undefined;
    const timer = setTimeout(() => setRing({ ...ring, isAway: false }), REBUILD_PAUSE);
    return () => clearTimeout(timer);
  }, [ring]);

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    const size = nativeEvent.layout.height * 1.3;
    // A browser measures a covered screen as 0.
    if (size > 0 && size !== ring.size) setRing({ size, isAway: ring.size > 0 });
  }

  const progressBarHeight = ring.isAway ? 0 : ring.size;
  return { progressBarHeight, radius: (progressBarHeight * 0.85) / 2, room: ring.size, handleLayout };
}
