import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

interface Options {
  timeoutInSeconds?: number;
  doRefresh?: () => unknown;
}

/** Runs `doRefresh` when the app returns after at least that time in the background. */
export function useInForeGroundAfterLongTime({ timeoutInSeconds = 3600, doRefresh }: Options): void {
  const returnAfter = useEffectEvent((absence: number) => {
    if (absence >= timeoutInSeconds * 1000) doRefresh?.();
  });

  useEffect(() => {
    // Compared by the clock: timers stand still in the background.
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active' || leftAt === undefined) return;
      const absence = Date.now() - leftAt;
      leftAt = undefined;
      returnAfter(absence);
    });
    return () => subscription.remove();
  }, []);
}
