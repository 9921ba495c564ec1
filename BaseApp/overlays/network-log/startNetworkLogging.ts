import { Platform } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { networkLogger } from '@/platform/diagnostics/network-logger';

/** Where the phone itself tries whether it is connected. */
const CONNECTIVITY_CHECK = Platform.OS === 'ios' ? 'captive.apple.com' : 'connectivitycheck.gstatic.com';

/** Called at start too, so that the first requests are recorded. */
export function startNetworkLogging(): void {
  if (!BRAND_CONFIG.ENABLE_NETWORK_LOGGING) return;
  networkLogger.start({
    ignoredHosts: [CONNECTIVITY_CHECK],
    // The development server explains where an error comes from.
    ignoredPatterns: [/:8081\/symbolic/],
  });
}
