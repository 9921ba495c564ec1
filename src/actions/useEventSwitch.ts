import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { text, toggle } from '@/core/shape';
import { textOf } from '@/lumo/src/utils/serverData';
import { generateHabitWebViewUrl, isOwnWebAddress } from '@/session/own-addresses';

import type { ActionData } from './actionTable';
import type { IEndpointAnswer } from './groups/endpoint';
import { reportSwitch } from './reportSwitch';
import { useAppActions } from './useAppActions';

const appNav = (actionData: ActionData): IAppAction => ({ action: 'APP_NAV', actionData });

/** The names by which servers ask for a screen. Any other one is an app action's own. */
const SCREEN_ACTIONS: Readonly<Record<string, (data: ActionData) => IAppAction>> = {
  OPEN_CART: () => appNav(pathTo(SCREENS.CART)),
  OPEN_CONSULT: () => appNav(pathTo(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION })),
  OPEN_WELLNESS_COACH: (actionData) => ({ action: 'OPEN_WHATSAPP_CHAT', actionData }),
  OPEN_PDP: (data) => appNav({ ...data, ...pathTo(SCREENS.PRODUCT_PAGE, { urlKey: text(data.productKey) }) }),
  SHOP: (data) => appNav({ ...data, ...pathTo(SCREENS.SHOP) }),
  ORDERS: () => appNav(pathTo(SCREENS.MY_PROFILE_ORDER)),
  WALLET: () => appNav(pathTo(SCREENS.MY_PROFILE_WALLET)),
  BOTTOM_TAB: (data) => appNav({ ...data, path: data.name }),
};

/** The pages of the habit site know the customer by their address. */
async function habitPageAddress(url: string, trackerCode: string, page: string): Promise<string> {
  const address = await generateHabitWebViewUrl(url, trackerCode);
  return page ? `${address}&page=${page}` : address;
}

/** Runs server actions: what answers, widgets and cards ask for, by the servers' own names. */
export function useEventSwitch() {
  const { handleAppAction } = useAppActions();

  async function openWebView(data: ActionData, trackerCode?: string): Promise<void> {
    const { shouldReplace = false, showHeader = true } = data;
    const [asked, from, page] = [textOf(data.url), textOf(data.from), textOf(data.page)];
    const isHabitPage = trackerCode && asked.includes('habit') && isOwnWebAddress(asked);
    const url = isHabitPage ? await habitPageAddress(asked, trackerCode, page) : asked;
    const shown = pathTo(SCREENS.WEBPAGE, { url, trackerCode, from, showHeader: toggle(showHeader) });
    void handleAppAction(appNav({ ...shown, shouldReplace }));
  }

  /** Waits for "ENDPOINT" alone, and resolves to its outcome. `trackerCode` names a habit. */
  async function onEventSwitch(
    name: string,
    data?: ActionData | null,
    trackerCode?: string,
  ): Promise<IEndpointAnswer | undefined> {
    reportSwitch('useEventSwitch', name);
    const actionData = data ?? {};
    if (name === 'ENDPOINT') return handleAppAction({ action: name, actionData });
    if (name === 'WEB_VIEW') await openWebView(actionData, trackerCode);
    else if (Object.hasOwn(SCREEN_ACTIONS, name)) void handleAppAction(SCREEN_ACTIONS[name]!(actionData));
    else void handleAppAction({ action: name, actionData });
    return undefined;
  }

  return { onEventSwitch };
}
