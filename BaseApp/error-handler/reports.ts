import type { NavigationAction } from '@react-navigation/native';

import { createReport } from '@/core/errors/createReport';
import { logError } from '@/core/errors/logError';
import { nativeExceptions, onScriptException } from '@/platform/diagnostics/exceptions';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/** Where an error was caught, as events name it. */
const ERROR_BLOCK = {
  GLOBAL_NATIVE: 'Global native',
  GLOBAL_SCRIPT: 'Global script',
  SCRIPT: 'Script',
} as const;

const CONTEXT = 'Error Handler';

/** As texts: the error of a failed request would carry the request's login along. */
function describe(error: unknown) {
  const { name, message } = createReport(error);
  return { error: `${name}: ${message}`, message, name };
}

export function errorBoundaryErrorHandler(error: unknown): void {
  logError(error, { context: CONTEXT, location: 'ErrorHandler errorBoundaryErrorHandler' });
  analytics.trigger(EVENT_MAP.ERROR_HANDLER, { ...describe(error), errorIn: ERROR_BLOCK.SCRIPT });
}

export function onRefreshButtonClicked(error: unknown): void {
  analytics.trigger(EVENT_MAP.ERROR_REFRESH_CLICKED, { ...describe(error), errorIn: ERROR_BLOCK.SCRIPT });
}

/** For an action that no navigator took, such as opening a screen that isn't there. */
export function handleNavigationError(action: NavigationAction): void {
  analytics.trigger(EVENT_MAP.API_EXCEPTION_OCCURRED, { ...action });
}

function reportException(error: unknown, errorIn: string, properties: object): void {
  logError(error, { context: CONTEXT, location: errorIn });
  analytics.trigger(EVENT_MAP.ERROR_HANDLER, { ...properties, errorIn });
}

/** Called at start. */
export function startExceptionHandlers(): void {
  nativeExceptions.setHandler({
    handle(text) {
      const error = new Error(text);
      reportException(error, ERROR_BLOCK.GLOBAL_NATIVE, { error: describe(error).message });
    },
    quitsApp: true,
    runsPlatformHandler: true,
  });
  onScriptException((error, isFatal) =>
    reportException(error, ERROR_BLOCK.GLOBAL_SCRIPT, { error: describe(error).error, isFatal }),
  );
}
