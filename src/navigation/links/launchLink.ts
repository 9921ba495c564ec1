import { delay, withTimeout } from 'es-toolkit';
import { AppState } from 'react-native';

import { logError } from '@/core/errors/logError';
import { getLaunchLink } from '@/platform/launch-link';
import { branch, type IBranchEvent } from '@/platform/marketing/branch';
import { hydrateUser } from '@/session/user';
import { checkForBranchParamInLaunchLink } from '@/utils/links';

import { useAppLaunchStore } from '../state';
import { checkParamsForBranchDeepLink, resolveBranchLink } from './branchLinks';
import { followBranchLink } from './followLinks';
import { handleAutoLogin } from './loginLink';
import { openTarget } from './openTarget';
import { targetOf } from './readLink';
import { resolveUniversalLink } from './universalLinks';
import { NO_LINK, noteLaunchLink } from './usedOnce';

/** For the link service, which may know of a link where the phone knows none. */
const LINK_PAUSE = 400;
/** Now and then the phone never tells. */
const LINK_TIMEOUT = 800;
/** From the launch on, when the link service sent the phone here and has yet to say where to. */
const BRANCH_TIMEOUT = 5000;

const { getState } = useAppLaunchStore;

const report = (error: unknown) =>
  logError(error, { context: 'useAppLaunchDeepLink', location: 'handleLaunchDeepLink' });

async function askPhone(): Promise<string | null> {
  try {
    return await withTimeout(getLaunchLink, LINK_TIMEOUT);
  } catch (error) {
    report(error);
    return null;
  }
}

const firstBranchEvent = () =>
  new Promise<IBranchEvent>((resolve) => {
    const stop = branch.subscribe((event) => {
      stop();
      resolve(event);
    });
  });

const awaitService = () => ({ branchEvent: firstBranchEvent(), pause: delay(LINK_PAUSE) });
let awaitedSinceStart: ReturnType<typeof awaitService> | undefined;

/** Called at start, so that the pause passes while the app gets up. A run that a push has woken has no launch yet. */
export function startLinkPause(): void {
  if (AppState.currentState !== 'background') awaitedSinceStart = awaitService();
}

async function followFirstBranchEvent(event: IBranchEvent): Promise<void> {
  const { params = {} } = event;
  if (!checkParamsForBranchDeepLink(params)) return;
  // The first screen has been chosen without it.
  if (getState().isLaunchLinkUsed) return followBranchLink(event);

  const isLogin = params.userLogin === 'true';
  const [, linkParams] = isLogin ? await handleAutoLogin({ linkParams: params }) : [false, params];
  const target = resolveBranchLink({ ...event, params: linkParams });
  if (!getState().isLaunchLinkUsed) {
    if (target) getState().setResolvedDeepLinkParams({ ...targetOf(target), initialBranchLink: true });
    return;
  }
  // The login took longer than the launch, which still saw a guest.
  await hydrateUser({ source: 'Auto Login' });
  if (target) openTarget(target);
}

/** Finds out where the link leads that opened the app. It always ends, in the worst case with the tabs. */
export async function handleLaunchDeepLink(): Promise<void> {
  const { branchEvent, pause } = awaitedSinceStart ?? awaitService();
  awaitedSinceStart = undefined;
  const link = await askPhone();
  await noteLaunchLink(link);
  if (getState().isLaunchLinkUsed) return getState().setResolvedDeepLinkParams(NO_LINK);

  const branchLink = branchEvent.then(followFirstBranchEvent).catch(report);
  await pause;
  let target = NO_LINK;
  try {
    if (checkForBranchParamInLaunchLink(link)) await Promise.race([branchLink, delay(BRANCH_TIMEOUT - LINK_PAUSE)]);
    const route = link ? resolveUniversalLink(link) : undefined;
    if (route) target = targetOf(route);
  } catch (error) {
    report(error);
  }
  const { isAppDeepLinkResolved, launchLink, setResolvedDeepLinkParams } = getState();
  // Another link may have mounted the root anew meanwhile.
  if (!isAppDeepLinkResolved && link === launchLink) setResolvedDeepLinkParams(target);
}
