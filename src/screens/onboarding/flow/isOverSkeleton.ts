import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';

/** Whether the flow covers the screen that waits for its end, and would wait for ever under one that shows nothing. */
export const isOverSkeleton = (): boolean =>
  navigationRef.getRootState()?.routes.some(({ name }) => name === SCREENS.ON_BOARDING) ?? false;
