import { useAppActions } from '@/actions';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import type { IEntryPoint } from './EntryPointGrid';

export function useEntryPointGrid() {
  const { handleAppAction } = useAppActions();

  function handleClick({ action, actionData, analyticsPayload }: IEntryPoint): void {
    const name = textOf(action);
    if (!name) return;
    void handleAppAction({
      action: name,
      actionData: recordOf(actionData) ?? {},
      analyticsPayload: recordOf(analyticsPayload) ?? {},
    });
  }
  return { handleClick };
}
