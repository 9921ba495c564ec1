/*
 * Runs the actions that were held back until login, then refreshes cart and app configuration.
 * With nothing held back, `runHeldBackActions` returns without a refresh.
 */
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { fetchMiniCart } from '@/stores/cart';

import { useStepActions } from '../useStepActions';
import { useAuthStore } from './useAuthStore';

export function useHeldBackActions() {
  const { runStepActions } = useStepActions();
  const { handleRefetchAppConfig } = useReFetchAppConfig('Authentication');

  function refresh(): void {
    void fetchMiniCart();
    void handleRefetchAppConfig();
  }

  /** Runs each once, whoever asks first. Cart and configuration may depend on those that are waited for. */
  async function runHeldBackActions(): Promise<void> {
    const { actionsPostLogin = [], resetActionsPostLogin } = useAuthStore.getState();
    if (actionsPostLogin.length === 0) return;
    // Emptied before the first action starts, with no await in between, so a second caller finds
    // nothing left.
    resetActionsPostLogin();
    // All start in order, but only those marked `shouldWait` delay the refresh.
    const waitedFor = actionsPostLogin.flatMap((action) => {
      const outcome = runStepActions([action]);
      return action.actionData?.shouldWait === true ? [outcome] : [];
    });
    await Promise.all(waitedFor);
    refresh();
  }

  return { runHeldBackActions, refresh };
}
