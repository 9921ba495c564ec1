import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInBackButton } from '@testing/backButton';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { Linking, Networking, Platform } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { navigationRef } from '@/core/navigation/navigationRef';
import * as contacts from '@/platform/contacts/contacts';
import { endLogin } from '@/session/user/customerInForce';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { addToProductQueue } from '@/stores/recent-products';

import { TOKEN_MARK } from '../../../../backend/customers.ts';
import { MEERA } from '../../../../backend/data/people.ts';

const OWN = `${BRAND_CONFIG.BASE_HABIT}/page`;
const FOREIGN = 'https://other.example/page';

const pressSystemBack = standInBackButton();
const pressHeaderBack = () => fireEvent.press(screen.getByLabelText('Back'));

let app: MountedApp;
const webView = () => screen.getByTestId('webView').props;

async function open(route: string, params?: object): Promise<void> {
  await openScreen(route, params);
  await app.pass(100);
}

async function openPage(params: object): Promise<void> {
  app = await mountApp({ customer: MEERA });
  await open('Search');
  await open('WebPage', { url: OWN, ...params });
}

async function openSheet(data: Record<string, unknown>): Promise<void> {
  await act(() => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data }));
  await app.pass(1000);
}

const arriveAt = (url: string, canGoBack = false) =>
  act(() => {
    webView().onLoadEnd({ nativeEvent: { url } });
    webView().onNavigationStateChange({ url, canGoBack });
  });

async function post(url: string | undefined, actions: string, actionData?: object): Promise<void> {
  await act(async () => webView().onMessage({ nativeEvent: { url, data: JSON.stringify({ actions, actionData }) } }));
  await app.pass(100);
}

test('a page has the login only while it is in front and its customer is there', async () => {
  await openPage({ from: 'LUMO', trackerCode: 'water' });
  const token = expect.stringContaining(TOKEN_MARK);
  expect(webView().source).toMatchObject({
    uri: token,
    headers: { tljwt: token, tlrefreshtoken: token, type: 'water' },
  });

  await open('Cart');
  expect(screen.queryByTestId('webView', { includeHiddenElements: true })).toBeNull();
  await open('WebPage', { url: OWN });
  const ofMeera = webView();
  expect(ofMeera.source.headers.tljwt).toEqual(token);

  await act(endLogin);
  expect(JSON.stringify(webView().source)).not.toContain(TOKEN_MARK);
  expect(webView().goBack).not.toBe(ofMeera.goBack);
});

test('the cookies that our pages make of the login go with the customer', async () => {
  await openPage({ from: 'LUMO' });
  expect(webView().incognito).toBe(true);
  await open('WebPage', { url: FOREIGN });
  expect(webView().incognito).toBe(false);

  const clearing = jest.spyOn(Networking, 'clearCookies').mockImplementation((done) => done(true));
  const android = jest.replaceProperty(Platform, 'OS', 'android');
  await act(endLogin);
  android.restore();
  expect(clearing).toHaveBeenCalledTimes(1);
});

test("on Android, what our pages have stored is emptied before the next customer's first page, and only then", async () => {
  await openPage({});
  await open('Search');
  jest.spyOn(Networking, 'clearCookies').mockImplementation((done) => done(true));
  const android = jest.replaceProperty(Platform, 'OS', 'android');
  async function sweptSites(): Promise<string[]> {
    const sweep = screen.queryByTestId('storageSweep', { includeHiddenElements: true })?.props;
    expect(screen.queryAllByTestId('webView')).toHaveLength(sweep ? 0 : 1);
    if (!sweep) return [];
    await act(async () => sweep.onLoadEnd());
    return [sweep.source.baseUrl, ...(await sweptSites())];
  }

  await open('WebPage', { url: OWN });
  await sweptSites();
  await open('Search');
  await open('WebPage', { url: OWN });
  expect(await sweptSites()).toEqual([]);

  await act(endLogin);
  expect(await sweptSites()).toContain(`${BRAND_CONFIG.BASE_HABIT}/`);
  android.restore();
});

test.each([
  ['our page', OWN, FOREIGN, 'Cart'],
  ['nobody, on our page', undefined, OWN, 'Cart'],
  ['a foreign frame in our page', FOREIGN, OWN, 'WebPage'],
  ['a page without an origin', 'null', OWN, 'WebPage'],
  ['nobody, on a foreign page', '', FOREIGN, 'WebPage'],
  ['nobody, before any page', '', undefined, 'WebPage'],
])('a message from %s', async (_, sender, loaded, shown) => {
  await openPage({});
  if (loaded) await arriveAt(loaded);
  await post(sender, 'OPEN_CART');
  expect(app.route()?.name).toBe(shown);
});

test('contacts and viewed products go to our page, and not to one that has taken its place', async () => {
  jest.spyOn(contacts, 'getContactsPermission').mockResolvedValue('granted');
  const reading = jest.spyOn(contacts, 'readContacts').mockResolvedValue([]);
  app = await mountApp({ customer: MEERA });
  await addToProductQueue('onion-shampoo');
  await open('WebPage', { url: '/wallet', from: 'DIGITAL_WALLET' });
  await arriveAt(OWN);
  await post(OWN, 'FETCH_CONTACTS');

  reading.mockImplementation(async () => {
    webView().onNavigationStateChange({ url: FOREIGN, canGoBack: true });
    return [];
  });
  await post(OWN, 'FETCH_CONTACTS');
  await arriveAt(FOREIGN);
  expect(reading).toHaveBeenCalledTimes(2);
  expect(webView().postMessage.mock.calls).toEqual([['{"recentlyViewedPdps":"onion-shampoo"}']]);
  expect(webView().injectJavaScript.mock.calls).toEqual([
    [`window.postMessage({"contacts":[],"error":null}, '*'); true;`],
  ]);
});

const [ON_PAGE, BELOW, AT_TOP] = ['WebPage', 'Search', 'Home'];

test.each([
  // The page's kind, whether it has history, the button; then where the customer is, steps back in the web, reloads.
  ['plain', true, 'header', ON_PAGE, 1, 0],
  ['plain', false, 'header', BELOW, 0, 0],
  ['isThankYouPage', true, 'header', AT_TOP, 0, 0],
  ['isThankYouPage', true, 'system', ON_PAGE, 1, 0],
  ['isThankYouPage', false, 'system', AT_TOP, 0, 0],
  ['isOrderHistoryPage', true, 'header', ON_PAGE, 1, 1],
  ['isOrderHistoryPage', true, 'system', ON_PAGE, 1, 0],
  ['isOrderHistoryPage', false, 'system', BELOW, 0, 1],
  ['isOrderHistoryPage', false, 'swipe', BELOW, 0, 1],
  ['isRookPage', true, 'header', BELOW, 0, 0],
  ['isRookPage', true, 'system', BELOW, 0, 0],
] as const)('back on %s, history %s, by %s', async (kind, hasHistory, button, ...expected) => {
  const fetchOrdersData = jest.fn();
  await openPage({ [kind]: true, fetchOrdersData });
  await arriveAt(OWN, hasHistory);
  const { goBack } = webView();
  await { header: pressHeaderBack, system: pressSystemBack, swipe: () => act(() => navigationRef.goBack()) }[button]();
  await app.pass(100);
  expect([app.route()?.name, goBack.mock.calls.length, fetchOrdersData.mock.calls.length]).toEqual(expected);
});

test('a link to a foreign page leads out to the browser, and leaves the customer where they were', async () => {
  const opening = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const link = `zorvan://open?isGeneric=true&targetRoute=WebPage&showHeader=false&url=${FOREIGN}`;
  await openPage({});
  await app.openLink(link);
  await app.pass(500);
  expect(opening.mock.calls).toEqual([[FOREIGN]]);
  expect(app.stack()).toEqual(['Root', 'Search', 'WebPage']);
  expect(webView().source.uri).toBe(OWN);

  await app.remount({ link });
  await app.pass(500);
  expect(opening).toHaveBeenCalledTimes(2);
  expect(app.stack()).toEqual(['Root']);
});

test('a covered page takes no press of the back button, and comes back without its history', async () => {
  await openPage({ isOrderHistoryPage: true, fetchOrdersData: 'from a link' });
  await arriveAt(OWN, true);
  await open('Cart');
  await pressSystemBack();
  await app.pass(100);
  expect(app.route()?.name).toBe('WebPage');
  await pressSystemBack();
  expect(app.route()?.name).toBe('Search');
});

test('the sheet shows a page as high as it asks to be, and nothing without an address', async () => {
  app = await mountApp();
  const frame = () => screen.container.queryAll(({ props }) => props.nativeID === 'web-component')[0];
  await openSheet({ type: 'WEBVIEW', url: '' });
  expect(screen.queryByTestId('dash')).toBeNull();

  await openSheet({ type: 'WEBVIEW', url: OWN, height: 200 });
  screen.getByTestId('dash');
  await post(OWN, 'DYNAMIC_HEIGHT', { webviewHeight: 540 });
  expect(frame()).toHaveStyle({ height: 540 });
  await post(OWN, 'DYNAMIC_HEIGHT');
  expect(frame()).toHaveStyle({ height: 200 });
});

test.each([
  ['OPEN_CART', {}, 'Cart', false],
  ['BOTTOM_TAB', { name: 'Home' }, 'Home', false],
  ['FETCH_WALLET_POINTS', {}, 'Home', true],
])('the sheet makes way when its page leads the app somewhere: %s', async (message, data, shown, stays) => {
  app = await mountApp({ customer: MEERA });
  await openSheet({ type: 'WEB_VIEW', url: OWN });
  await post(OWN, message, data);
  await app.pass(1000);
  expect([app.route()?.name, screen.queryByTestId('webView') !== null]).toEqual([shown, stays]);
});
