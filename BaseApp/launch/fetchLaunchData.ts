import { type IAppConfig, useAppConfigStore } from '@/config/appConfig';
import { CONSTANTS } from '@/config/texts';
import { logError } from '@/core/errors/logError';
import type { ITextCopies } from '@/lumo/src/localisation';
import { extractUTMParamsFromObject, readOpeningParams } from '@/session/launch-attribution';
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

async function askForConfiguration(): Promise<IAppConfig> {
  useAppConfigStore.getState().startFetchAppConfig();
  // The campaign that brought the customer may decide how the app looks.
  const campaign = extractUTMParamsFromObject(await readOpeningParams());
  const appConfig = await fetchAppConfig({ ...campaign, appNav: true });
  if (appConfig) return appConfig;
  const error = new Error('The answer holds no configuration.');
  logError(error, { context: 'askForConfiguration' });
  throw error;
}

const failIn = (block: LaunchBlock) => (cause: Error) => {
  throw new LaunchError(block, cause);
};

// What the app can't begin without. Each rejects with a `LaunchError`.

export const fetchConfiguration = (): Promise<IAppConfig> =>
  askForConfiguration().catch(failIn('Fetch app_config_static'));

export async function fetchTexts(): Promise<ITextCopies> {
  const texts = await fetchAppLocalTextConfig().catch(failIn('Fetch localization_text_config'));
  return { ...CONSTANTS, ...texts };
}
