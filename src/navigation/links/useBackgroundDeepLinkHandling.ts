import { useEffect } from 'react';
import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';
import { type ILinkEvent, subscribeToLinks } from '@/core/navigation/linkEvents';
import { SCREENS } from '@/core/navigation/screenNames';
import { branch, type IBranchEvent } from '@/platform/branch';
import { userAttributes } from '@/session/user-attributes';
import { checkIfLinkIsBranchDeepLink } from '@/utils/links';

import { branchRoutesHandler, checkParamsForBranchDeepLink } from './branchLinks';
import { isLaunchLinkAgain } from './launchLink';
import { isLoggedInOnThisPhone, readLoginTarget } from './loginLink';
import { openTarget } from './openTarget';
import { leadsIntoApp } from './prefixes';
import { resolveUniversalLink } from './universalLinks';

async function followLink({ url, handleFromRenderHTML, externalLinkHandle }: ILinkEvent): Promise<void> {
  if (!url) return;
  if (checkIfLinkIsBranchDeepLink(url)) {
    // The link service hears by itself of links from outside the app.
    if (handleFromRenderHTML) branch.openLink(url);
    return;
  }
  const isOurs = leadsIntoApp(url);
  // The campaign of a link to another site is that site's.
  if (isOurs) userAttributes.handleDeepLinkParamsFromUrl(url);
  const target = isOurs ? resolveUniversalLink(url) : null;
  if (target) openTarget(target);
  else if (handleFromRenderHTML && externalLinkHandle) await Linking.openURL(url);
  else if (handleFromRenderHTML) openTarget({ screen: SCREENS.WEBPAGE, url });
}

async function followBranchLink(event: IBranchEvent): Promise<void> {
  const { params = {} } = event;
  if (!checkParamsForBranchDeepLink(params) || isLaunchLinkAgain(params)) return;
  userAttributes.handleDeepLinkParams(params);
  const isLoginDone = Boolean(params.userLogin) && (await isLoggedInOnThisPhone());
  const target = branchRoutesHandler({ ...event, params: isLoginDone ? readLoginTarget(params) : params });
  if (target) openTarget(target);
}

async function attempt(following: Promise<void>, location: string): Promise<void> {
  try {
    await following;
  } catch (error) {
    logError(error, { context: 'useBackgroundDeepLinkHandling', location });
  }
}

/** Follows the links that arrive while the app runs: from outside, from its own texts, and from the link service. */
export function useBackgroundDeepLinkHandling(): void {
  useEffect(() => {
    const follow = (event: ILinkEvent) => void attempt(followLink(event), 'handleBackgroundDeepLink');
    const subscription = Linking.addEventListener('url', follow);
    const stopOwnLinks = subscribeToLinks(follow);
    const stopBranch = branch.subscribe(
      (event) => void attempt(followBranchLink(event), 'handleBackgroundDeepLinkFromBranch'),
    );
    return () => {
      subscription.remove();
      stopOwnLinks();
      stopBranch();
    };
  }, []);
}
