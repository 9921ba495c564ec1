import { navigationUtil } from '@/core/navigation/navigationRef';

import { type INavigationTarget, useAppLaunchStore } from '../state';

const navigate = ({ screen, nestedScreen, ...params }: INavigationTarget): void =>
  navigationUtil.navigate(screen, nestedScreen ? { screen: nestedScreen, params } : params);

/** Opens a screen above those that are open. While the app still chooses its first screen, that one would replace it. */
export function openTarget(target: INavigationTarget): void {
  if (!useAppLaunchStore.getState().showRootAppShell) return navigate(target);
  const stop = useAppLaunchStore.subscribe(({ showRootAppShell }) => {
    if (showRootAppShell) return;
    stop();
    navigate(target);
  });
}
