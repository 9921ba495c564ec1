export type ScriptExceptionHandler = (error: unknown, isFatal: boolean) => void;

/** Hands over every error of the app's own code that nobody caught. Development keeps its red screen. */
export function onScriptException(handler: ScriptExceptionHandler): void {
  const showRedScreen = __DEV__ ? ErrorUtils.getGlobalHandler() : undefined;
  ErrorUtils.setGlobalHandler((error, isFatal = false) => {
    handler(error, isFatal);
    showRedScreen?.(error, isFatal);
  });
}
