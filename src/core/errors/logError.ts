import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { createReport } from './createReport';
import { CustomerLeftError } from './CustomerLeftError';

let isConsoleEnabled = false;

/** Called at start with the brand's switch for error logging. */
export function configureErrorLog(options: { isConsoleEnabled: boolean }): void {
  isConsoleEnabled = options.isConsoleEnabled;
}

/** Records a caught value. Callers carry on after it, so it never throws. */
export function logError(error: unknown, context?: Readonly<Record<string, unknown>>): void {
  try {
    if (error instanceof CustomerLeftError) return;
    const report = createReport(error, context);
    crashReporter.record(report);
    if (isConsoleEnabled) console.warn(`${report.name}: ${report.message}`, report);
  } catch {
    // An error that can't even be read must not cause another one.
  }
}
