import { analytics } from '@/core/http';

const SUFFIX = '-SO (LUMO)';

export function trackEvent(name: string, properties?: object): void {
  try {
    analytics(name + SUFFIX, properties);
  } catch {
    analytics(name, properties);
  }
}

// The app's services take an event about who the customer is like any other.
const TRACKERS = { trackEvent, trackIdentityEvent: trackEvent };

/** The functions never change, so an effect may depend on them. */
export const useAnalytics = () => TRACKERS;
