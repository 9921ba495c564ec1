import { useEffect, useEffectEvent } from 'react';

/** Runs a task once, when the customer sees the view. An effect would hold up the frame that shows it. */
export function useAfterFirstFrame(task: () => void): void {
  const run = useEffectEvent(task);
  useEffect(() => {
    // A frame has been drawn when the next one begins.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => run());
    });
    return () => cancelAnimationFrame(frame);
  }, []);
}
