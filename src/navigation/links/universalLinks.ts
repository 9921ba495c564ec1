import type { Destination } from '@/core/navigation/routeParams';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { anyRecord } from '@/core/shape';
import { getUrlQueryParams } from '@/session/launch-attribution';

import { getMappedScreen } from '../routeTable';
import { readLink } from './readLink';

interface IUniversalLinkResult {
  /** "" when the link leads nowhere. */
  routeName: string;
  /** `screen` names a screen inside the route. */
  routeParams: Readonly<Record<string, unknown>>;
}

const to = (routeName: string, routeParams: object = {}): IUniversalLinkResult => ({
  routeName,
  routeParams: { ...routeParams },
});
const NOWHERE = to('');
/** For screens that are empty without what their link brings. */
const toIfComplete = (routeName: string, routeParams: object) =>
  Object.values(routeParams).every(Boolean) ? to(routeName, routeParams) : NOWHERE;

/** From behind the marker to the next "&", undecoded. */
function textAfter(url: string, marker: string): string {
  const start = url.indexOf(marker);
  return start < 0 ? '' : url.slice(start + marker.length).split('&', 1)[0]!;
}

const readPieces = (path = ''): string[] => path.split(/[?#]/, 1)[0]!.split('/').filter(Boolean);

function readProductKey(url: string): string {
  if (url.includes('pdp=true')) {
    const key = textAfter(url, 'prodId=');
    if (!key) throw new Error('The link names no product.');
    return key;
  }
  if (url.includes('/product/')) return readPieces(url.split('/product/')[1])[0] ?? '';
  // The product's name may stand before its key.
  const [first = '', second] = readPieces(url.split('/dp/')[1]);
  return second ?? first;
}

function readShop(url: string): object {
  const [category = '', subcategory = ''] = readPieces(/(?:all-products|allproducts|shop)\/(.*)/.exec(url)?.[1]);
  return { screen: SCREENS.SHOP, category, subcategory, ...getUrlQueryParams(url) };
}

/** The category of the kit stands last in the address. */
export function getBYOKParams(url: string): string {
  const last = new URL(url).pathname.split('/').at(-1) ?? '';
  return last === 'build-your-own-kit' ? '' : last;
}

function readProductsToAdd(url: string): object {
  const quantities = textAfter(url, 'quantity=').split(',');
  const codes = textAfter(url, 'add-to-cart=').split(',');
  const products = Object.fromEntries(codes.map((code, i) => [code, quantities[i] || '1']));
  return { products, coupon: new URL(url).searchParams.get('coupon') ?? undefined };
}

function readNamedRoute(url: string): IUniversalLinkResult {
  const { targetRoute, nestedScreen, ...params } = getUrlQueryParams(url);
  if (!targetRoute || !url.includes('isGeneric=true')) return NOWHERE;
  return to(String(targetRoute), nestedScreen ? { screen: nestedScreen, params } : params);
}

/**
 * Links are made by many hands: a text counts wherever it stands in one. The first row with a text that the link has
 * decides, also when it then finds that the link leads nowhere.
 */
const RULES: readonly (readonly [texts: readonly string[], read: (url: string) => IUniversalLinkResult])[] = [
  [['/dp/', '/product/', 'pdp=true'], (url) => to(SCREENS.PRODUCT_PAGE, { urlKey: readProductKey(url) })],
  [['rx-cart'], (url) => toIfComplete(SCREENS.RX_CART_INTERSTITIAL, { scheduleToken: textAfter(url, 'token=') })],
  [
    ['upload-image'],
    (url) => toIfComplete(SCREENS.UPLOAD_IMAGE_INTERSTITIAL, { token: textAfter(url, 'schedule_token=') }),
  ],
  [['schedule-appointment'], () => to(SCREENS.ROOT, { screen: CONSULT_AREA })],
  [
    ['reschedule'],
    (url) =>
      toIfComplete(SCREENS.RESCHEDULE_APPOINTMENT_INTERSTITIAL, {
        tokenFromUrl: textAfter(url, 'token='),
        keyForForeGroundUsage: Date.now(),
      }),
  ],
  [['wellness-assessment-report', 'form-cart'], (url) => to(SCREENS.FORM_CART_AND_REPORT_INTERSTITIAL, { url })],
  [['orderdetails'], (url) => to(SCREENS.ORDER_DETAILS_INTERSTITIAL, { url })],
  [['my-orders'], () => to(SCREENS.MY_PROFILE_ORDER)],
  [['search'], () => to(SCREENS.SEARCH)],
  [['consult'], () => to(SCREENS.ROOT, { screen: CONSULT_AREA })],
  [['contact-us', 'contactus'], () => to(SCREENS.MY_PROFILE_CONTACT_US)],
  [['all-products', 'allproducts', 'shop'], (url) => to(SCREENS.ROOT, readShop(url))],
  [
    ['catalog/build-your-own-kit'],
    (url) => to(SCREENS.BUILD_YOUR_OWN_KIT, { byokPageCategory: getBYOKParams(url), ...getUrlQueryParams(url) }),
  ],
  [['wellness-assessment-form'], () => to(SCREENS.SELF_ASSESSMENT_FORM, { source: 'form' })],
  [['add-to-cart='], (url) => to(SCREENS.ATC_INTERSTITIAL, readProductsToAdd(url))],
  [['cart', 'checkout'], () => to(SCREENS.CART)],
  [['targetRoute='], readNamedRoute],
];

/** Where a link of the brand's scheme or web site leads. Throws for one that breaks off in the middle. */
export function genericUniversalLinkHandler(url = ''): IUniversalLinkResult {
  const rule = RULES.find(([texts]) => texts.some((text) => url.includes(text)));
  return rule ? rule[1](url) : NOWHERE;
}

/** Only some builds have the gallery. */
const isGalleryLink = (url: string) => url.endsWith('/gallery') && Boolean(getMappedScreen('Gallery'));

export const universalLinkHandler = (url = ''): IUniversalLinkResult =>
  isGalleryLink(url) ? to('Gallery') : genericUniversalLinkHandler(url);

/** The same, as far as the routes themselves allow it; nothing when the link leads nowhere. */
export function resolveUniversalLink(url: string): Destination | undefined {
  const { routeName, routeParams } = universalLinkHandler(url);
  return readLink(routeName, { ...anyRecord(routeParams.params), ...routeParams });
}
