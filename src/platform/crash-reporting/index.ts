/** What may leave the phone about an error: never a request, an answer or a customer's data. */
export interface ICrashReport {
  name: string;
  message: string;
  stack?: string;
  code?: string | number;
  /** Of a failed request. */
  status?: number;
  method?: string;
  path?: string;
  /** What the caller adds: ids, kinds and counts. */
  context: Readonly<Record<string, string | number | boolean>>;
}

const KEPT_REPORTS = 100;
const reports: ICrashReport[] = [];

/** Stand-in for the crash-report service: keeps the latest reports of this run. */
export const crashReporter = {
  record(report: ICrashReport): void {
    reports.push(report);
    if (reports.length > KEPT_REPORTS) reports.shift();
  },
  reports: (): readonly ICrashReport[] => reports,
};
