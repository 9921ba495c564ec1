import type { ActionData } from '@/actions/actionTable';
import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, orElse, record, type Shaped, text } from '@/core/shape';

const pageMessage = record({ actions: orElse(text, ''), actionData: orElse(anyRecord, {}) });
type PageMessage = Shaped<typeof pageMessage>;

const EMPTY_MESSAGE: PageMessage = { actions: '', actionData: {} };

export function readPageMessage(posted: string): PageMessage {
  try {
    return pageMessage(JSON.parse(posted)) ?? EMPTY_MESSAGE;
  } catch {
    return EMPTY_MESSAGE;
  }
}

type Translate = (data: ActionData, webView: object) => IAppAction;

const appNav = (actionData: ActionData): IAppAction => ({ action: 'APP_NAV', actionData });
const renamed =
  (action: string): Translate =>
  (actionData) => ({ action, actionData });
/** For an action that answers the page. */
const withWebView =
  (action: string): Translate =>
  (data, webView) => ({ action, actionData: { ...data, webView } });

/** The messages that aren't an app action as they stand. */
const WEB_PAGE_ACTION_MAP: Readonly<Record<string, Translate>> = {
  APP_NAV: (data) => appNav({ ...data, shouldReplace: Boolean(data.replaceNav) }),
  AUTHORIZED_APP_NAV: renamed('APP_AUTH_NAV'),
  BOTTOM_TAB: (data) => appNav({ ...data, ...anyRecord(data.params), path: data.name }),
  OPEN_CART: (data) => appNav({ ...data, ...pathTo(SCREENS.CART), shouldReplace: data.isReplace }),
  OPEN_CONSULT: () => appNav(pathTo(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION })),
  OPEN_PDP: (data) =>
    appNav({
      ...data,
      ...pathTo(SCREENS.PRODUCT_PAGE, { urlKey: text(data.productKey) }),
      shouldReplace: data.replaceNav,
    }),
  ADD_TO_CART: (data) => ({ action: 'ADD_TO_CART', actionData: { ...data, shouldNavigateToScreen: true } }),
  ADD_TO_CART_MULTIPLE: renamed('ADD_TO_CART_MULTIPLE_AND_RESET_CART'),
  OPEN_WELLNESS_COACH: renamed('OPEN_WHATSAPP_CHAT'),
  TRIGGER_EVENTS: renamed('TRIGGER_EVENTS_WEB_VIEW'),
  REQUEST_APPLE_HEALTH_PERMISSIONS: withWebView('REQUEST_APPLE_HEALTH_PERMISSIONS'),
  REQUEST_ALL_APPLE_HEALTH_PERMISSIONS: withWebView('REQUEST_ALL_APPLE_HEALTH_PERMISSIONS'),
  UPDATE_ROOK_USER_ID: withWebView('UPDATE_ROOK_USER_ID'),
  SYNC_TODAY_STEPS: withWebView('SYNC_TODAY_STEPS'),
  SYNC_APPLE_HEALTH_DATA: withWebView('SYNC_APPLE_HEALTH_DATA'),
};

export function appActionOf({ actions, actionData }: PageMessage, webView: object): IAppAction {
  const translate = Object.hasOwn(WEB_PAGE_ACTION_MAP, actions) ? WEB_PAGE_ACTION_MAP[actions]! : renamed(actions);
  return translate(actionData, webView);
}
