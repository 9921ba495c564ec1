import type { IAppAction } from '@/core/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';

import type { ActionData } from './actionTable';
import { reportSwitch } from './reportSwitch';
import { useAppActions } from './useAppActions';

/** An action as the top bar's icons, the profile's tabs and the consultation package name it. */
export interface IGenericAction {
  actionName: string;
  params?: ActionData | null;
}

/** Null where there is nothing to do. Any other name is an app action's own. */
const TRANSLATIONS: Readonly<Record<string, (params: ActionData) => IAppAction | null>> = {
  GO_BACK: (actionData) => ({ action: 'NAVIGATE_BACK', actionData }),
  AUTH: () => ({ action: 'APP_NAV', actionData: { path: SCREENS.AUTH } }),
  REPLACE_NAV: (params) => ({ action: 'APP_NAV', actionData: { ...params, shouldReplace: true } }),
  SCROLL: () => null,
  TRIGGER_EVENTS: (actionData) => ({ action: 'TRIGGER_EVENTS_WEB_VIEW', actionData }),
};

export function useGenericActions() {
  const { handleAppAction } = useAppActions();

  /** No caller hears how a call of the back end went, so its failure is told here. */
  async function run(action: IAppAction): Promise<void> {
    const answer = await handleAppAction(action);
    if (answer && !answer.status) toast('warning', answer.message);
  }

  function handleGenericAction({ actionName, params }: IGenericAction): void {
    reportSwitch('useGenericActions', actionName);
    const actionData = params ?? {};
    const translated = Object.hasOwn(TRANSLATIONS, actionName)
      ? TRANSLATIONS[actionName]!(actionData)
      : { action: actionName, actionData };
    if (translated) void run(translated);
  }
  return { handleGenericAction };
}
