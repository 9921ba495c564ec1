import type { NativeSide } from './types.ts';

/** From this level on a line of the log is a warning. */
const WARNING = 2;

/** What React Native's script finds among its globals besides the modules. */
export function runtimeGlobals({ device, clock, script, silence, report }: NativeSide) {
  /** Work that returns more work goes on at once: nothing here is urgent enough to come between. */
  const finish = (work: unknown): void => {
    if (typeof work === 'function') finish(work(false));
  };
  return {
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$inExceptionHandler: () => false,
    RN$notifyOfFatalException: () => undefined,
    RN$registerExceptionListener: () => undefined,
    RN$handleException(error: unknown) {
      report(error);
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => script.give({}),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeLoggingHook(line: string, level: number) {
      // The app rightly logs whatever it got no answer to.
      if (level >= WARNING && silence.unanswered.size === 0 && !device.isOffline) report(`In the log: ${line}`);
    },
    nativeRuntimeScheduler: {
      unstable_scheduleCallback: (_priority: number, work: unknown) => ({
        id: clock.set(() => script.try(() => finish(work))),
      }),
      unstable_cancelCallback: ({ id }: { id: number }) => clock.clear(id),
      unstable_shouldYield: () => false,
      unstable_requestPaint: () => undefined,
      unstable_now: clock.uptime,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
    },
  };
}
