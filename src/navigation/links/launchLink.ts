import { delay, isEqual, withTimeout } from 'es-toolkit';
import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { branch, type BranchParams, type IBranchEvent } from '@/platform/branch';
import { hydrateUser } from '@/session/user';
import { checkForBranchParamInLaunchLink } from '@/utils/links';

import { type INavigationTarget, useAppLaunchStore } from '../state';
import { branchRoutesHandler, checkParamsForBranchDeepLink } from './branchLinks';
import { handleAutoLogin } from './loginLink';
import { openTarget } from './openTarget';
import { resolveUniversalLink } from './universalLinks';

const LINK_PAUSE = 400;
/** From the launch on, when the link service sent the phone here and has yet to say where to. */
const BRANCH_TIMEOUT = 5000;

const report = (error: unknown) =>
  logError(error, { context: 'useAppLaunchDeepLink', location: 'handleLaunchDeepLink' });

let seenTo: BranchParams | undefined;

/** The link service tells each new listener how the app was opened. True once, when the launch has seen to that link. */
export function isLaunchLinkAgain(params: BranchParams): boolean {
  if (!isEqual(params, seenTo)) return false;
  seenTo = undefined;
  return true;
}

async function followFirstBranchEvent(event: IBranchEvent): Promise<void> {
  const { params = {} } = event;
  // Once the first screen is chosen, the running app follows the link: it hears of it, too.
  if (navigationRef.isReady() || !checkParamsForBranchDeepLink(params)) return;
  seenTo = params;

  const isLogin = params.userLogin === 'true';
  const [, linkParams] = isLogin ? await handleAutoLogin({ linkParams: params }) : [false, params];
  const target = branchRoutesHandler({ ...event, params: linkParams });
  if (!navigationRef.isReady()) {
    if (target) useAppLaunchStore.getState().setResolvedDeepLinkParams({ ...target, initialBranchLink: true });
    return;
  }
  // The login took longer than the launch, which still saw a guest.
  await hydrateUser({ source: 'Auto Login' });
  if (target) openTarget(target);
}

/** Finds out where the link leads that opened the app. It always ends, in the worst case with the tabs. */
export async function handleLaunchDeepLink(): Promise<void> {
  const branchLink = new Promise<void>((resolve) => {
    const stop = branch.subscribe((event) => {
      stop();
      resolve(followFirstBranchEvent(event).catch(report));
    });
  });
  await delay(LINK_PAUSE);

  let target: INavigationTarget = { screen: SCREENS.ROOT, blankNav: true };
  try {
    const link = await withTimeout(() => Linking.getInitialURL(), LINK_PAUSE);
    if (checkForBranchParamInLaunchLink(link)) {
      await Promise.race([branchLink, delay(BRANCH_TIMEOUT - LINK_PAUSE)]);
    }
    if (link) target = resolveUniversalLink(link) ?? target;
  } catch (error) {
    report(error);
  }
  const { isAppDeepLinkResolved, setResolvedDeepLinkParams } = useAppLaunchStore.getState();
  if (!isAppDeepLinkResolved) setResolvedDeepLinkParams(target);
}
