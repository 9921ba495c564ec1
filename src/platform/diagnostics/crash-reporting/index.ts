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

/** Whose phone crashed. */
export interface ICrashIdentity {
  userId: string;
  attributes: Readonly<Record<string, string>>;
}

const NOBODY: ICrashIdentity = { userId: '', attributes: {} };

const KEPT_REPORTS = 100;
const reports: ICrashReport[] = [];
let identity = NOBODY;

/** Stand-in for the crash-report service: keeps the latest reports of this run. */
export const crashReporter = {
  record(report: ICrashReport): void {
    reports.push(report);
    if (reports.length > KEPT_REPORTS) reports.shift();
  },
  reports: (): readonly ICrashReport[] => reports,
  /** Goes with every later report, until somebody else takes the place, or nobody. */
  identify: (customer: ICrashIdentity = NOBODY): void => void (identity = customer),
  identity: (): ICrashIdentity => identity,
};
