import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';

import { useAppConfigStore } from '@/config/appConfig';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import type { ITextCopies } from '@/lumo/src/localisation';
import { handleLaunchDeepLink } from '@/navigation/links';
import { useAppLaunchStore } from '@/navigation/state';
import { hasOwnHostAnswered } from '@/session/launch-fetches';

import { fetchHomeAhead } from './fetchHomeAhead';
import { fetchConfiguration, fetchTexts, type LaunchError } from './fetchLaunchData';
import { useBrandFonts, useStoredUserAttributes } from './launchWaits';
import { restartWithoutOverrides } from './restartWithoutOverrides';
import { restoreChoices } from './restoreChoices';
import { runAhead } from './runAhead';
import { useAppLaunch } from './useAppLaunch';

export interface ILaunchFailure {
  failureBlock: string;
  failureReason: string;
}

/** Where the launch stands. Each of its waits ends, so "waiting" does too. */
export type LaunchState =
  | { phase: 'waiting' }
  | { phase: 'ready'; textCopies: ITextCopies }
  | ({ phase: 'failed' } & ILaunchFailure);

const WAITING: LaunchState = { phase: 'waiting' };

/** Only another start follows a failure, and what is in force isn't undone by a later fetch that fails. */
export const advance = (state: LaunchState, next: LaunchState): LaunchState =>
  state.phase === 'failed' || (state.phase === 'ready' && next.phase === 'failed') ? state : next;

export function useLaunch(): LaunchState {
  const [state, setState] = useState(WAITING);
  const areFontsLoaded = useBrandFonts();
  const areAttributesRestored = useStoredUserAttributes();
  const target = useAppLaunchStore((store) => store.resolvedDeepLinkParams);
  const [areTextsThere, setAreTextsThere] = useState(false);
  // One that fails for want of its configuration alone is a launch all the same.
  useAppLaunch({ fireAppLaunchEvent: state.phase !== 'waiting' && areTextsThere && areAttributesRestored });

  useEffect(() => {
    useAppLaunchStore.getState().beginLaunch();
    async function begin() {
      // First: an earlier version may have stored what the rest reads.
      await ProtectedStorageAsync.syncStorage();
      await restoreChoices();
      void handleLaunchDeepLink();
      // Once the launch shell is drawn.
      setTimeout(runAhead);
    }
    void begin();
  }, []);

  useEffect(() => {
    // The first draw over old stores still had the target of the launch before.
    if (!target || target !== useAppLaunchStore.getState().resolvedDeepLinkParams) return undefined;
    // The link service may name another target later, with a campaign that changes the configuration.
    let isOutdated = false;
    const settle = (next: LaunchState) => setState((current) => advance(current, next));
    const texts = fetchTexts();
    texts.then(() => setAreTextsThere(true), noop);
    Promise.all([fetchConfiguration(), texts]).then(
      async ([appConfig, textCopies]) => {
        const startsAnew = !hasOwnHostAnswered() && (await restartWithoutOverrides());
        if (isOutdated || startsAnew) return;
        useAppConfigStore.getState().setAppConfig(appConfig);
        void fetchHomeAhead(target, appConfig);
        settle({ phase: 'ready', textCopies });
      },
      async ({ failureBlock, message }: LaunchError) => {
        const startsAnew = await restartWithoutOverrides();
        if (!isOutdated && !startsAnew) settle({ phase: 'failed', failureBlock, failureReason: message });
      },
    );
    return () => void (isOutdated = true);
  }, [target]);

  return state.phase === 'ready' && !(areFontsLoaded && areAttributesRestored) ? WAITING : state;
}
