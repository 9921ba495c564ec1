import { useRef, useState } from 'react';

/** For a control that starts something slow: a press while its task runs does nothing, also one in the same frame. */
export function useOneAtATime() {
  const isTaken = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  function attempt(task: () => Promise<unknown>): void {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsBusy(true);
    void task().finally(() => {
      isTaken.current = false;
      setIsBusy(false);
    });
  }

  return { isBusy, attempt };
}
