import { useEffect, useState } from 'react';

import { useAppConfigStore } from '@/config/appConfig';
import { CONSTANTS } from '@/config/texts';
import type { ITextCopies } from '@/lumo/src/localisation';
import { useAppLaunchStore } from '@/navigation/state';
import { fetchAppConfig, fetchAppLocalTextConfig } from '@/session/launch-fetches';

/** The blocks of the launch that can fail, as reports name them. */
export type LaunchBlock = 'Fetch app_config_static' | 'Fetch localization_text_config';

/** Where the launch stands. Each of its waits ends, so "waiting" does too. */
export type LaunchState =
  | { phase: 'waiting' }
  | { phase: 'ready'; textCopies: ITextCopies }
  | { phase: 'failed'; failureBlock: LaunchBlock; failureReason: string };

export function useLaunch(): LaunchState {
  const [state, setState] = useState<LaunchState>({ phase: 'waiting' });
  useEffect(() => {
    async function launch() {
      useAppLaunchStore.getState().setResolvedDeepLinkParams({ screen: 'Root', blankNav: true });
      const [appConfig, texts] = await Promise.all([fetchAppConfig(), fetchAppLocalTextConfig()]);
      useAppConfigStore.getState().setAppConfig(appConfig ?? null);
      setState({ phase: 'ready', textCopies: { ...CONSTANTS, ...texts } });
    }
    launch().catch((error: Error) =>
      setState({ phase: 'failed', failureBlock: 'Fetch app_config_static', failureReason: error.message }),
    );
  }, []);
  return state;
}
