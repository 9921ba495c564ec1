import { Linking } from 'react-native';

import type { ILinkEvent } from '@/core/navigation/linkEvents';
import { SCREENS } from '@/core/navigation/screenNames';
import { branch, type IBranchEvent } from '@/platform/marketing/branch';
import { keepCampaign } from '@/session/attribution';
import { noteNewReferrer } from '@/session/launch-attribution';
import { userAttributes } from '@/session/user-attributes';
import { checkIfLinkIsBranchDeepLink } from '@/utils/links';

import { checkParamsForBranchDeepLink, resolveBranchLink } from './branchLinks';
import { isLoggedInOnThisPhone, readLoginTarget } from './loginLink';
import { openTarget } from './openTarget';
import { leadsIntoApp } from './prefixes';
import { resolveUniversalLink } from './universalLinks';

/** In a browser a link could be a script. */
const OPENS_OUTSIDE = /^(https?|mailto|tel|sms|whatsapp):/i;

/** A link from outside the running app, or from one of its texts. */
export async function followLink({ url, handleFromRenderHTML, externalLinkHandle }: ILinkEvent): Promise<void> {
  if (!url) return;
  // The link service tells by an event where its links lead.
  if (checkIfLinkIsBranchDeepLink(url)) return handleFromRenderHTML ? branch.openLink(url) : branch.receiveLink(url);
  const isOurs = leadsIntoApp(url);
  // The campaign of a link to another site is that site's.
  if (isOurs) userAttributes.handleDeepLinkParamsFromUrl(url);
  const target = isOurs ? resolveUniversalLink(url) : null;
  if (target) openTarget(target);
  else if (!handleFromRenderHTML) return;
  else if (/^https?:/i.test(url) && !externalLinkHandle) openTarget({ name: SCREENS.WEBPAGE, params: { url } });
  else if (OPENS_OUTSIDE.test(url)) await Linking.openURL(url);
}

/** An event of the link service in the running app. */
export async function followBranchLink(event: IBranchEvent): Promise<void> {
  const { params = {} } = event;
  if (!checkParamsForBranchDeepLink(params)) return;
  noteNewReferrer();
  void keepCampaign(params);
  userAttributes.handleDeepLinkParams(params);
  const isLoginDone = Boolean(params.userLogin) && (await isLoggedInOnThisPhone());
  const target = resolveBranchLink({ ...event, params: isLoginDone ? readLoginTarget(params) : params });
  if (target) openTarget(target);
}
