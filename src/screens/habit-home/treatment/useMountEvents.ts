import { use, useEffect, useEffectEvent } from 'react';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { AskedAt } from '@/core/answers';

/** Starts the actions that come with some content when it shows, and again with every other list or answer of the page. */
export function useMountEvents(onMountEvents: readonly IAppAction[] | undefined): void {
  const { handleAppAction } = useAppActions();
  const pageAskedAt = use(AskedAt);
  const start = useEffectEvent(({ action, actionData }: IAppAction) => void handleAppAction({ action, actionData }));
  useEffect(() => {
    for (const event of onMountEvents ?? []) start(event);
  }, [onMountEvents, pageAskedAt]);
}
