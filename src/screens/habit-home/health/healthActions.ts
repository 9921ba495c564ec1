import type { ActionData } from '@/actions';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { filledText } from '@/core/shape';
import { toast } from '@/core/toast';
import { type HealthScope, healthService } from '@/platform/health-sync';
import type { IWebView } from '@/platform/web-view';
import { postMessageToWebView } from '@/utils/webPage';

import { canTrackSteps, NOT_AVAILABLE, reportHealthFailure } from './syncSteps';
import { rook } from './useRookSDK';

interface IOutcome {
  status: boolean;
  data: object;
}

async function askPermissions(scope: HealthScope): Promise<IOutcome> {
  const granted = await healthService.requestPermissions(scope);
  return { status: granted, data: { granted } };
}

const WISHES = {
  REQUEST_APPLE_HEALTH_PERMISSIONS: () => askPermissions('steps'),
  REQUEST_ALL_APPLE_HEALTH_PERMISSIONS: () => askPermissions('all'),
  async UPDATE_ROOK_USER_ID(data: ActionData) {
    const userId = filledText(data.userId);
    if (!userId) return { status: false, data: { message: 'The user id is missing.' } };
    await rook.updateUserID(userId);
    return { status: true, data: { userId } };
  },
  SYNC_TODAY_STEPS: async () => ({ status: true, data: { steps: await rook.getTodaySteps() } }),
  async SYNC_APPLE_HEALTH_DATA() {
    const steps = await rook.getTodaySteps();
    await rook.enableBackgroundSyncForConnectedUser();
    return { status: true, data: { steps } };
  },
} satisfies Record<string, (data: ActionData) => Promise<IOutcome>>;

export type HealthWish = keyof typeof WISHES;

async function outcomeOf(action: HealthWish, data: ActionData): Promise<IOutcome> {
  if (!canTrackSteps()) return { status: false, data: { message: NOT_AVAILABLE } };
  try {
    return await WISHES[action](data);
  } catch (error) {
    reportHealthFailure(error, action);
    return { status: false, data: { message: error instanceof Error ? error.message : '' } };
  }
}

/** Does what a web page asks of the health-data service, and tells it how that went. */
export async function answerHealthWish(action: HealthWish, data: ActionData): Promise<void> {
  const outcome = await outcomeOf(action, data);
  postMessageToWebView(data.webView as { current: IWebView | null } | undefined, { action, ...outcome });
}

export function openStepTracking(): void {
  if (canTrackSteps()) navigate(SCREENS.APPLE_HEALTH_PERMISSIONS);
  else toast('warning', NOT_AVAILABLE);
}
