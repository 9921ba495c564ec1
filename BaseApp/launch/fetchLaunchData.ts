import { type IAppConfig, useAppConfigStore } from '@/config/appConfig';
import { CONSTANTS } from '@/config/texts';
import { logError } from '@/core/errors/logError';
import type { ITextCopies } from '@/lumo/src/localisation';
import {
  extractUTMParams,
  extractUTMParamsFromObject,
  getLaunchLink,
  getReferringParams,
} from '@/session/launch-attribution';
import { fetchAppConfig, fetchAppLocalTextConfig } from '@/session/launch-fetches';

/** The blocks of the launch that can fail, as reports name them. */
type LaunchBlock = 'Fetch app_config_static' | 'Fetch localization_text_config';

export class LaunchError extends Error {
  constructor(
    readonly failureBlock: LaunchBlock,
    cause: Error,
  ) {
    super(cause.message || 'error.message is undefined', { cause });
  }
}

/** The campaign that brought the customer may decide how the app looks. What can't be told of it counts as none. */
async function readCampaign(): Promise<Record<string, unknown>> {
  const countAsNone = (error: unknown) => {
    logError(error, { context: 'readCampaign' });
    return undefined;
  };
  const [link, referringParams] = await Promise.all([
    getLaunchLink().catch(countAsNone),
    getReferringParams().catch(countAsNone),
  ]);
  return { ...extractUTMParams(link ?? ''), ...extractUTMParamsFromObject(referringParams ?? {}) };
}

async function fetchConfiguration(): Promise<IAppConfig> {
  useAppConfigStore.getState().startFetchAppConfig();
  const appConfig = await fetchAppConfig({ ...(await readCampaign()), appNav: true });
  if (appConfig) return appConfig;
  const error = new Error('The answer holds no configuration.');
  logError(error, { context: 'fetchConfiguration' });
  throw error;
}

const failIn = (block: LaunchBlock) => (cause: Error) => {
  throw new LaunchError(block, cause);
};

/** What the app can't begin without. Rejects with the first `LaunchError`. */
export async function fetchLaunchData(): Promise<{ appConfig: IAppConfig; textCopies: ITextCopies }> {
  const [appConfig, texts] = await Promise.all([
    fetchConfiguration().catch(failIn('Fetch app_config_static')),
    fetchAppLocalTextConfig().catch(failIn('Fetch localization_text_config')),
  ]);
  return { appConfig, textCopies: { ...CONSTANTS, ...texts } };
}
