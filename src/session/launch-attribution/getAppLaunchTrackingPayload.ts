/*
 * Merges what the device says of itself, the launch link and its parameters, and the link
 * service's parameters into one flat record. The sources are awaited inside one try, so a single
 * failure or timeout costs the whole record.
 */
import { logError } from '@/core/errors/logError';
import { getBuildNumber, getBundleId, getSystemVersion, getVersion } from '@/platform/device';

import { getUrlQueryParams } from './getUrlQueryParams';
import { getLaunchLink, getReferringParams } from './opening';

/** How this run of the app began, for the launch events. Empty when it can't be told. */
export async function getAppLaunchTrackingPayload(): Promise<Record<string, unknown>> {
  try {
    const launchLink = await getLaunchLink();
    // Later entries win: a link with "version=9" replaces the system version, and the link
    // service's "page" replaces the link's.
    return {
      version: getSystemVersion(),
      build_version: getBuildNumber(),
      app_version: getVersion(),
      app_bundle: getBundleId(),
      launchLink: launchLink || 'LAUNCH_THROUGH_ICON',
      ...getUrlQueryParams(launchLink),
      ...(await getReferringParams()),
    };
  } catch (error) {
    logError(error, {
      context: 'getAppLaunchTrackingPayload',
      location: 'BaseApp/utils/appLaunchTrackingParams',
      source: 'getAppLaunchTrackingPayload',
    });
    return {};
  }
}
