/*
 * Mounts the hook and sends it links from its three sources: the phone's listener, the app's own
 * texts and the link service. Spies on navigate and openURL show whether a link ends on a screen,
 * outside the app or nowhere. A test calls start, sends its link, settles where the answer takes
 * time, and unmounts, since a hook left mounted would follow the links of the next test too. The
 * launch store and the storage are reset before each test, the campaign store is not.
 */
import { renderHook } from '@testing-library/react-native';
import { installCatalogue } from '@testing/catalogue';
import { Linking } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { openLink } from '@/core/navigation/linkEvents';
import { navigationUtil } from '@/core/navigation/navigationRef';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { branch } from '@/platform/marketing/branch';
import { useUserAttributesStore } from '@/session/attribution';

import { useAppLaunchStore } from '../state';
import { useBackgroundDeepLinkHandling } from './useBackgroundDeepLinkHandling';

beforeAll(installCatalogue);

const SITE = BRAND_CONFIG.BASE_HABIT;
const R = BRAND_CONFIG.BRANCH_ROOT_URL;
/**
 * The path would match the rule for products, so a result without ProductPage proves that the host
 * was judged first.
 */
const FOREIGN = 'https://example.org/product/serum';

/**
 * openTarget looks navigate up on this object at each call, so the spy catches it and no navigator
 * is needed.
 */
const navigate = jest.spyOn(navigationUtil, 'navigate').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
/**
 * The hook does not hand out the promise of a link it follows. setImmediate comes after the
 * promise callbacks that are ready, so the steps behind them are done by then.
 */
const settle = () => new Promise(setImmediate);

/**
 * Set when the hook mounts, so a test may call it only after start.
 */
let fromOutside: (event: { url: string }) => void;
jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
  fromOutside = listener;
  return { remove: jest.fn() };
});

// Clearing the mocks forgets their calls but keeps their implementations, so the spies above stay
// in place. With showRootAppShell false a link is followed at once instead of being kept.
beforeEach(async () => {
  jest.clearAllMocks();
  useAppLaunchStore.setState({ showRootAppShell: false });
  await ProtectedStorageAsync.clearAll();
});

/**
 * The hook skips the first event of the link service. That one has to be over before a test sends
 * its own, or the test's link would be the one skipped.
 */
const start = async () => {
  const { unmount } = await renderHook(useBackgroundDeepLinkHandling);
  await settle();
  return unmount;
};

// The third value lists all calls of navigate, so an empty list means that nothing opens. A page
// without a screen opens as a WebPage from a text, but not from outside. The host with the longer
// name begins with the brand's whole address, which a comparison without the closing slash would
// accept. "pdp=true" without a product makes the rules throw, and that must end in no screen.
test.each<[string, () => void, unknown[][]]>([
  ['of the brand', () => fromOutside({ url: `${SITE}/product/serum` }), [['ProductPage', { urlKey: 'serum' }]]],
  [
    'of its scheme',
    () => fromOutside({ url: 'zorvan://shop/hair' }),
    [['Root', { screen: 'Shop', params: { category: 'hair', subcategory: '' } }]],
  ],
  ['to a page that no screen stands for', () => fromOutside({ url: `${SITE}/privacy-policy` }), []],
  [
    'to such a page, in a text',
    () => openLink({ url: `${SITE}/privacy-policy`, handleFromRenderHTML: true }),
    [['WebPage', { url: `${SITE}/privacy-policy` }]],
  ],
  ['to another host', () => fromOutside({ url: FOREIGN }), []],
  ['to a host with a longer name', () => fromOutside({ url: `${SITE}.example.org/product/serum` }), []],
  [
    'to another host, in a text',
    () => openLink({ url: FOREIGN, handleFromRenderHTML: true }),
    [['WebPage', { url: FOREIGN }]],
  ],
  ['that names no product', () => fromOutside({ url: `${SITE}/?pdp=true` }), []],
  ['of the link service', () => fromOutside({ url: `${R}/cart` }), [['Cart', {}]]],
  ['of the link service, in a text', () => openLink({ url: `${R}/cart`, handleFromRenderHTML: true }), [['Cart', {}]]],
])('a link %s', async (_, follow, opened) => {
  const stop = await start();
  follow();
  await settle();
  expect(navigate.mock.calls).toEqual(opened);
  expect(openURL).not.toHaveBeenCalled();
  await stop();
});

// Nothing settles between a link and its check, so the source has to be stored before any waiting
// starts. The foreign link goes first, while the store still holds "".
test('only links into the app tell of a campaign', async () => {
  const stop = await start();
  const { getState } = useUserAttributesStore;
  openLink({ url: `${FOREIGN}?utm_source=theirs`, handleFromRenderHTML: true });
  expect(getState().utmSource).toBe('');
  fromOutside({ url: `${SITE}/?utm_source=sms` });
  expect(getState().utmSource).toBe('sms');
  branch.openLink(`${R}/cart?utm_source=mail`);
  expect(getState().utmSource).toBe('mail');
  await stop();
});

// A web address leaves the app when it is marked external, "tel:" even without the mark. The mark
// does not help "javascript:", whose address is code and not a place.
test.each([
  [FOREIGN, true, [[FOREIGN]]],
  ['tel:1909', false, [['tel:1909']]],
  ['mailto:care@a.example', true, [['mailto:care@a.example']]],
  ['javascript://a.example/%0Aalert(1)', true, []],
])('the link %s in a text, marked external: %s, leaves the app if it may', async (url, externalLinkHandle, opened) => {
  const stop = await start();
  openLink({ url, handleFromRenderHTML: true, externalLinkHandle });
  await settle();
  expect(openURL.mock.calls).toEqual(opened);
  expect(navigate).not.toHaveBeenCalled();
  await stop();
});

// The shell must be showing before the link arrives, else it would be followed at once. Closing it
// runs the kept link within setState, so no settling is needed before the last check.
test('a link waits until the app has chosen its first screen', async () => {
  useAppLaunchStore.setState({ showRootAppShell: true });
  const stop = await start();
  fromOutside({ url: `${SITE}/my-orders` });
  expect(navigate).not.toHaveBeenCalled();
  useAppLaunchStore.setState({ showRootAppShell: false });
  expect(navigate.mock.calls).toEqual([['MyProfileOrder', {}]]);
  await stop();
});

describe('a link with a login', () => {
  const url = `${R}/x?userLogin=true&token=t&appScreen=MyProfile`;

  // The storage was emptied before the test, so there are no user details and the token is needed.
  test('goes through the login of a guest', async () => {
    const stop = await start();
    branch.openLink(url);
    await settle();
    expect(navigate).toHaveBeenCalledWith('AutoLogin', expect.objectContaining({ token: 't' }));
    await stop();
  });

  test('just opens its screen for somebody who is logged in', async () => {
    await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.USER_DETAILS, { isLoggedIn: true });
    const stop = await start();
    branch.openLink(url);
    await settle();
    // Comparing all calls also rules out a detour through AutoLogin, and the token must not travel
    // on to the screen.
    expect(navigate.mock.calls).toEqual([['MyProfile', expect.not.objectContaining({ token: 't' })]]);
    await stop();
  });
});
