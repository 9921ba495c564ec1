import { installedActions } from '@/actions/actionTable';
import { SCREENS } from '@/core/navigation/screenNames';
import { getMappedScreen, getMappedTab, type IRoute } from '@/navigation/routeTable';
import SliderMapper from '@/widgets/common/SliderMapper';
import { getMappedWidget } from '@/widgets/widgetTable';

import { installCatalogue, joinTables } from './catalogue';
import { CONTEXTS, getBottomIsland, getContexts, getOverlays, getSecondOpinionMount, OVERLAYS } from './root/mounts';

test('the features fit together', () => {
  expect(installCatalogue).not.toThrow();
});

test('a name that two features offer is refused', () => {
  expect(joinTables([{ A: 1 }, { B: 2 }])).toEqual({ A: 1, B: 2 });
  expect(() => joinTables([{ A: 1 }, { A: 2 }])).toThrow('Two features offer "A".');
});

const WITHOUT_SCREEN = {
  "steps of the login's own stack": ['Login', 'EnterOtp', 'EnterDetails'],
  'a tab inside the habit home': ['YourCoach'],
  'tabs that show "WebPage"': ['BottomTabWebPage', 'WEBPAGE-TRACKER'],
  "the feed, which this app doesn't have": ['Trends', 'Root_Trends', 'Post', 'Reels', 'BT_Reels', 'BookmarkedPosts'],
  "the doctors' side of the community": ['SODoctor', 'SODoctorPost', 'SOMakeAPost', 'SOPost'],
};

test('every route name has a screen, but for those that have none on purpose', () => {
  installCatalogue();
  const unserved = Object.values(SCREENS).filter((name) => !getMappedScreen(name) && !getMappedTab(name));
  expect(new Set(unserved)).toEqual(new Set(Object.values(WITHOUT_SCREEN).flat()));
});

/** "ENDPOINT" is not among them: it has an answer, so the dispatcher runs it itself. */
const SENT_BY_SERVERS_AND_PAGES = `
  APP_NAV APP_AUTH_NAV RESET_NAV_STACK NAVIGATE_BACK OPEN_DEEPLINK RESTART_APP
  OPEN_BOTTOM_SHEET OPEN_MODAL SET_ANIMATION_OVERLAY OPEN_RATING_MODAL START_ON_BOARDING
  ADD_TO_CART ADD_TO_CART_MULTIPLE ADD_TO_CART_MULTIPLE_AND_RESET_CART REORDER_WITH_ORDER_ID
  RELOAD_HOMEPAGE REFETCH_APP_CONFIG FETCH_WALLET_POINTS SET_IN_LOCAL_STORAGE CLEAR_APPOINTMENT_DETAILS_CONTEXT
  REQUEST_CAMERA_PERMISSION JS_ERROR TRIGGER_EVENTS TRIGGER_EVENTS_WEB_VIEW TRACK_EVENTS_SELECTIVE
  OPEN_WHATSAPP_CHAT SOUND REQUEST_APPLE_HEALTH_PERMISSIONS REQUEST_ALL_APPLE_HEALTH_PERMISSIONS
  UPDATE_ROOK_USER_ID SYNC_TODAY_STEPS SYNC_APPLE_HEALTH_DATA
`.match(/\w+/g)!;

test('every app action that servers and pages send has a handler', () => {
  installCatalogue();
  expect(SENT_BY_SERVERS_AND_PAGES.filter((name) => !installedActions()[name])).toEqual([]);
});

test('every place in the root is filled by a feature', () => {
  installCatalogue();
  expect(getContexts()).toHaveLength(CONTEXTS.length);
  expect(getOverlays()).toHaveLength(OVERLAYS.length);
  expect([getSecondOpinionMount(), getBottomIsland()]).not.toContain(undefined);
});

test('a slider names all that the features’ cards take of a page', async () => {
  installCatalogue();
  for (const type of ['PRODUCT_SWITCH', 'GROWTH_TRACKER', 'SPEAK_TO_EXPERT', 'FBT_PRODUCTCARD']) {
    const card = await getMappedWidget({ type })?.code?.load();
    expect(SliderMapper.actions).toEqual(expect.arrayContaining([...card!.actions!]));
    expect(SliderMapper.context).toEqual(expect.arrayContaining([...(card!.context ?? [])]));
  }
});

test('only the screens of every launch are in the start script', () => {
  installCatalogue();
  const atStart = Object.values(SCREENS).filter((name) => {
    const getComponent: IRoute['getComponent'] | undefined = getMappedScreen(name)?.getComponent ?? getMappedTab(name);
    return getComponent && !getComponent.load;
  });
  expect(new Set(atStart)).toEqual(new Set(['BaseScreen', 'Root', 'Home']));
});
