import { after } from 'es-toolkit';
import { useEffect } from 'react';
import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';
import { type ILinkEvent, subscribeToLinks } from '@/core/navigation/linkEvents';
import { branch, type IBranchEvent } from '@/platform/marketing/branch';

import { useAppLaunchStore } from '../state';
import { followBranchLink, followLink } from './followLinks';

const reportAs = (location: string) => (error: unknown) =>
  logError(error, { context: 'useBackgroundDeepLinkHandling', location });

/** An iPhone may tell the link that opened the app as an event too. */
function hasLedToFirstScreen(url: string): boolean {
  const { launchLink, resolvedDeepLinkParams } = useAppLaunchStore.getState();
  return url === launchLink && !resolvedDeepLinkParams?.blankNav;
}

function listen(): () => void {
  /** What has come while the launch waits, by link: whoever sees nothing happen taps it again. */
  const waiting = new Map<string, () => void>();
  function followInTime(link: string, follow: () => void): void {
    if (useAppLaunchStore.getState().showRootAppShell) waiting.set(link, follow);
    else follow();
  }
  const stopWaiting = useAppLaunchStore.subscribe(({ showRootAppShell }) => {
    if (showRootAppShell) return;
    for (const [link, follow] of waiting) {
      waiting.delete(link);
      if (!hasLedToFirstScreen(link)) follow();
    }
  });

  const onLink = (event: ILinkEvent) =>
    followInTime(event.url, () => void followLink(event).catch(reportAs('handleBackgroundDeepLink')));
  const onBranchLink = (event: IBranchEvent) =>
    followInTime(
      JSON.stringify(event.params),
      () => void followBranchLink(event).catch(reportAs('handleBackgroundDeepLinkFromBranch')),
    );

  const subscription = Linking.addEventListener('url', onLink);
  const stopOwnLinks = subscribeToLinks(onLink);
  // The first event tells how the app was opened, which the launch sees to.
  const stopBranch = branch.subscribe(after(2, onBranchLink));
  return () => {
    stopWaiting();
    subscription.remove();
    stopOwnLinks();
    stopBranch();
  };
}

/**
 * Follows the links that arrive from the launch on: from outside, from the app's own texts, and from the link service.
 * They wait until there is a first screen.
 */
export const useBackgroundDeepLinkHandling = (): void => useEffect(listen, []);
