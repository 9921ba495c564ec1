import { useState } from 'react';

/** A flag, and the function that raises it for as long as a task runs. */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  function whileBusy<Result>(task: Promise<Result>): Promise<Result> {
    setIsBusy(true);
    return task.finally(() => setIsBusy(false));
  }
  return [isBusy, whileBusy] as const;
}
