import { withTimeout } from 'es-toolkit';
import { create } from 'zustand';

import { logError } from '@/core/errors/logError';
import { getLaunchLink as askPhone } from '@/platform/launch-link';
import { branch, type BranchParams } from '@/platform/marketing/branch';

import { readLinkParams } from './campaign';

/** Phone and link service mostly know at once. Now and then they never say, and nothing may wait for ever. */
const PATIENCE = 1000;

/** Both go on telling a link that an earlier launch has had. Its campaign would replace that of any link since. */
const used = create(() => ({ launchLink: false, referringParams: false }));

export const setOpeningUsed = (isUsed: boolean): void => used.setState({ launchLink: isUsed, referringParams: isUsed });

/** Another link of the link service has led into the running app. */
export const noteNewReferrer = (): void => used.setState({ referringParams: false });

/** The link that opened the app; null when its icon did. */
export const getLaunchLink = async (): Promise<string | null | undefined> =>
  used.getState().launchLink ? null : withTimeout(askPhone, PATIENCE);

/** What the link service knows of the link that last led into the app. */
export const getReferringParams = async (): Promise<BranchParams> =>
  used.getState().referringParams ? {} : withTimeout(() => branch.getLatestReferringParams(), PATIENCE);

const countAsNone = (error: unknown) => logError(error, { context: 'readOpeningParams' });

/** What both tell of it, decoded: the requests that pass it on encode it. What can't be had counts as none. */
export async function readOpeningParams(): Promise<Readonly<Record<string, unknown>>> {
  const [link, referringParams] = await Promise.all([
    getLaunchLink().catch(countAsNone),
    getReferringParams().catch(countAsNone),
  ]);
  return { ...readLinkParams(link ?? ''), ...referringParams };
}
