import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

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
  AUTH: () => ({ action: 'APP_NAV', actionData: pathTo(SCREENS.AUTH) }),
  REPLACE_NAV: (params) => ({ action: 'APP_NAV', actionData: { ...params, shouldReplace: true } }),
  SCROLL: () => null,
  TRIGGER_EVENTS: (actionData) => ({ action: 'TRIGGER_EVENTS_WEB_VIEW', actionData }),
};

export function useGenericActions() {
  const { handleAppAction } = useAppActions();

  function handleGenericAction({ actionName, params }: IGenericAction): void {
    reportSwitch('useGenericActions', actionName);
    const actionData = params ?? {};
    const translated = Object.hasOwn(TRANSLATIONS, actionName)
      ? TRANSLATIONS[actionName]!(actionData)
      : { action: actionName, actionData };
    if (translated) void handleAppAction(translated);
  }
  return { handleGenericAction };
}
