import { useRef, useState } from 'react';

import { logError } from '@/core/errors/logError';

/** What a card has started and still waits for. */
export function useOwnTasks() {
  const count = useRef(0);
  const [isBusy, setIsBusy] = useState(false);

  function add(change: 1 | -1): void {
    count.current += change;
    setIsBusy(count.current > 0);
  }

  return {
    isBusy,
    /** A second press can come before the card is drawn again. */
    isBusyNow: () => count.current > 0,
    waitFor(task: Promise<unknown>): void {
      add(1);
      void task.catch(logError).finally(() => add(-1));
    },
  };
}
