import { Platform } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { getBuildNumber } from '@/platform/device';
import { monitoring } from '@/platform/diagnostics/monitoring';

/** Starts the monitoring of real users' runs. Only production builds have it enabled. */
export function initializeRUM(): void {
  const { ANDROID, IOS, enabled } = BRAND_CONFIG.NEWRELIC_AGENT_TOKEN;
  if (enabled !== true) return;
  const token = Platform.OS === 'ios' ? IOS : ANDROID;
  monitoring.start(token ?? '', {
    analyticsEventEnabled: true,
    crashReportingEnabled: true,
    interactionTracingEnabled: true,
    networkRequestEnabled: true,
    networkErrorRequestEnabled: true,
    // Bodies hold one-time passwords, tokens and health answers.
    httpResponseBodyCaptureEnabled: false,
    loggingEnabled: Boolean(token),
    logLevel: 'ERROR',
    webViewInstrumentation: true,
  });
  monitoring.setAppVersion(getBuildNumber());
}
