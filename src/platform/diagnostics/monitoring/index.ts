/** What the agent watches. */
export interface IMonitoringOptions {
  analyticsEventEnabled: boolean;
  crashReportingEnabled: boolean;
  interactionTracingEnabled: boolean;
  networkRequestEnabled: boolean;
  networkErrorRequestEnabled: boolean;
  httpResponseBodyCaptureEnabled: boolean;
  loggingEnabled: boolean;
  logLevel: 'ERROR' | 'WARN' | 'INFO' | 'VERBOSE' | 'AUDIT';
  webViewInstrumentation: boolean;
}

interface IAgent {
  token: string;
  options: IMonitoringOptions;
  appVersion?: string;
}

let agent: IAgent | undefined;

/** Stand-in for the agent of the performance monitoring (New Relic): remembers how it was started. */
export const monitoring = {
  start(token: string, options: IMonitoringOptions): void {
    agent = { token, options };
  },
  setAppVersion(appVersion: string): void {
    if (agent) agent.appVersion = appVersion;
  },
  /** Undefined until it was started. */
  agent: (): Readonly<IAgent> | undefined => agent,
};
