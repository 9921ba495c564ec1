import { type IActionTable, lazyAction } from '@/actions/actionTable';

import type { HealthWish } from './health/healthActions';

const healthWish = (name: HealthWish) =>
  lazyAction(() =>
    import('./health/healthActions').then(
      ({ answerHealthWish }) =>
        (data) =>
          answerHealthWish(name, data),
    ),
  );

export const actions: IActionTable = {
  GFIT_SIGNIN: lazyAction(() => import('./health/healthActions').then(({ openStepTracking }) => openStepTracking)),
  REQUEST_APPLE_HEALTH_PERMISSIONS: healthWish('REQUEST_APPLE_HEALTH_PERMISSIONS'),
  REQUEST_ALL_APPLE_HEALTH_PERMISSIONS: healthWish('REQUEST_ALL_APPLE_HEALTH_PERMISSIONS'),
  UPDATE_ROOK_USER_ID: healthWish('UPDATE_ROOK_USER_ID'),
  SYNC_TODAY_STEPS: healthWish('SYNC_TODAY_STEPS'),
  SYNC_APPLE_HEALTH_DATA: healthWish('SYNC_APPLE_HEALTH_DATA'),
};
