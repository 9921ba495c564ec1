import { BRAND_CONFIG } from '@/config/brand';
import { BRANCH_REFERRER } from '@/platform/marketing/branch';

/** Whether the link service sent the phone here. */
export const checkForBranchParamInLaunchLink = (url?: string | null): boolean =>
  url?.includes(BRANCH_REFERRER) ?? false;

/** Whether a link belongs to the link service, which tells by its own events where it leads. */
export function checkIfLinkIsBranchDeepLink(url: string): boolean {
  const root = BRAND_CONFIG.BRANCH_ROOT_URL;
  // A longer host or folder name is somebody else's.
  const isBelowRoot = url.startsWith(root) && /^([/?#]|$)/.test(url.slice(root.length));
  return isBelowRoot || checkForBranchParamInLaunchLink(url);
}
