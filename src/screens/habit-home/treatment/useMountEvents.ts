import { useEffect, useEffectEvent } from 'react';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';

/** Starts the actions that come with some content when it shows, and again with every other list. */
export function useMountEvents(onMountEvents: readonly IAppAction[] | undefined): void {
  const { handleAppAction } = useAppActions();
  const start = useEffectEvent(({ action, actionData }: IAppAction) => void handleAppAction({ action, actionData }));
  useEffect(() => {
    for (const event of onMountEvents ?? []) start(event);
  }, [onMountEvents]);
}
