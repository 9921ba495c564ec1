import { navigationUtil } from '@/core/navigation/navigationRef';
import type { Destination } from '@/core/navigation/routeParams';

import { useAppLaunchStore } from '../state';

const navigate = ({ name, params }: Destination): void => navigationUtil.navigate(name, params);

/** Opens a screen above those that are open. While the app still chooses its first screen, that one would replace it. */
export function openTarget(target: Destination): void {
  if (!useAppLaunchStore.getState().showRootAppShell) return navigate(target);
  const stop = useAppLaunchStore.subscribe(({ showRootAppShell }) => {
    if (showRootAppShell) return;
    stop();
    navigate(target);
  });
}
