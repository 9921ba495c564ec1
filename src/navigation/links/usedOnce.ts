import { SCREENS } from '@/core/navigation/screenNames';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { hasHappenedWithin, noteTime } from '@/core/storage/storedTimes';
import { beforeRestart } from '@/platform/app';
import { setOpeningUsed } from '@/session/launch-attribution';

import { type INavigationTarget, useAppLaunchStore } from '../state';

const { getState, setState } = useAppLaunchStore;

export const NO_LINK: INavigationTarget = { screen: SCREENS.ROOT, blankNav: true };

/** Only the time: the link itself may hold a token. */
const RESTARTED_AT = 'launch_link_used_before_restart_at';
/** An older note is that of a restart that never came about. */
const LONGEST_RESTART = 60_000;

async function noteUse(): Promise<void> {
  if (getState().isLaunchLinkUsed) await noteTime(RESTARTED_AT);
}

async function wasUsedBeforeRestart(): Promise<boolean> {
  const wasUsed = await hasHappenedWithin(RESTARTED_AT, LONGEST_RESTART);
  await ProtectedStorageAsync.removeItem(RESTARTED_AT);
  return wasUsed;
}

/** Called at start. The run that follows a restart is handed this one's link. */
export const startLaunchLink = (): void => beforeRestart(noteUse);

/** Takes in the link that the phone names at a launch. It is a used one when an earlier launch has had it. */
export async function noteLaunchLink(link: string | null): Promise<void> {
  const isRestart = await wasUsedBeforeRestart();
  setState(({ launchLink, isLaunchLinkUsed }) => ({
    launchLink: link,
    isLaunchLinkUsed: isRestart || (isLaunchLinkUsed && link === launchLink),
  }));
  setOpeningUsed(getState().isLaunchLinkUsed);
}

/** Where the launch link leads, for whoever asks first. After a crash the app chooses its first screen again. */
export function takeLaunchTarget(): INavigationTarget | null {
  const { isLaunchLinkUsed, resolvedDeepLinkParams } = getState();
  setState({ isLaunchLinkUsed: true });
  return isLaunchLinkUsed ? NO_LINK : resolvedDeepLinkParams;
}
