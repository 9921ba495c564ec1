import { isEmptyObject, omit, pickBy } from 'es-toolkit';

import { BRAND_CONFIG } from '@/config/brand';
import { ORIGINS } from '@/config/origins';
import type { Destination } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, either, flag, identifier, type Shaped, table } from '@/core/shape';
import type { BranchParams, IBranchEvent } from '@/platform/marketing/branch';

import type { INavigationTarget } from '../state';
import { readTarget } from './readLink';

const linkData = table(either(flag, identifier));
type LinkData = Shaped<typeof linkData>;

/** For the screen that a link names, such as products with their quantities. */
const nestedRecords = table(anyRecord);

/** By the short names that links have for them. */
const CATEGORIES: ReadonlyMap<unknown, string> = new Map([
  ['hm', 'hair'],
  ['pm', 'performance'],
  ['skm', 'skin'],
  ['wm', 'weight'],
  ['hym', 'hygiene'],
  ['sm', 'sleep'],
]);

const isOn = (flag: unknown) => flag === 'true';

/** Whether the link that was opened is the service's address with this path. */
const isOpened = (link: LinkData, path: string) => link['~referring_link'] === `${link.custom_RootUrl}${path}`;
/** The same for an address that the service knows no link for. */
const isUnknown = (link: LinkData, path: string) => link['+non_branch_link'] === `${link.custom_RootUrl}${path}`;

const isWebPageLink = (link: LinkData) => String(link['~referring_link']).includes('/wv/');

/** Home opens the page of the web site that stands behind "/wv". */
function toWebPage(link: LinkData): INavigationTarget {
  const address = String(link['~referring_link']);
  const queries = pickBy(link, (_, name) => !/^([~+$]|custom_RootUrl)/.test(String(name)));
  const query = Object.entries(queries).map(([name, value]) => `${name}=${value}`);
  const page = BRAND_CONFIG.BASE_HABIT + address.slice(address.lastIndexOf('/wv/') + '/wv'.length);
  const redirectURL = query.length > 0 ? `${page}?${query.join('&')}` : page;
  return { screen: SCREENS.HOME, openWebView: true, redirectURL, queries };
}

const toForm = ({ action = '', formURL, from, navigationAction }: LinkData): INavigationTarget => ({
  screen: SCREENS.FORM_WEBVIEW_INTERSTITIAL,
  action,
  actionData: { url: formURL, from, path: SCREENS.WEBPAGE, navigationAction },
});

/** The first row whose condition holds decides. */
const RULES: readonly (readonly [
  holds: (link: LinkData) => unknown,
  read: (link: LinkData, nested?: object) => INavigationTarget,
])[] = [
  [({ pdp, prodId }) => isOn(pdp) && prodId, ({ prodId }) => ({ screen: SCREENS.PRODUCT_PAGE, urlKey: prodId })],
  [
    ({ category, cat_name }) => isOn(category) && cat_name,
    (link) => ({
      ...link,
      category: CATEGORIES.get(link.cat_name) ?? link.cat_name,
      screen: SCREENS.ROOT,
      nestedScreen: SCREENS.SHOP,
    }),
  ],
  [
    (link) => isOpened(link, '/shop') || isOn(link.shop),
    (link) => ({ ...link, screen: SCREENS.ROOT, nestedScreen: SCREENS.SHOP }),
  ],
  [
    (link) => isOpened(link, '/consult') || isOn(link.consult),
    () => ({ screen: SCREENS.ROOT, nestedScreen: SCREENS.SECOND_OPINION }),
  ],
  [(link) => isOn(link['my-orders']), () => ({ screen: SCREENS.MY_PROFILE_ORDER })],
  [(link) => isOn(link['contact-us']), () => ({ screen: SCREENS.MY_PROFILE_CONTACT_US })],
  [(link) => isOpened(link, '/cart') || isOn(link.cart) || isUnknown(link, '/cart'), () => ({ screen: SCREENS.CART })],
  [
    ({ blogPost, blog_post, slug }) => (isOn(blogPost) && slug) || isOn(blog_post),
    ({ slug = '' }) => ({ screen: SCREENS.WEBPAGE, url: `${ORIGINS.blog}/blog/${slug}` }),
  ],
  [
    ({ userLogin }) => userLogin,
    (link, nested) => ({
      screen: SCREENS.AUTO_LOGIN,
      token: link.token ?? '',
      navigationRouteParams: { ...nested, ...link },
    }),
  ],
  [isWebPageLink, toWebPage],
  // The bare root asks for no more than the app.
  [(link) => isOpened(link, '') || isUnknown(link, ''), () => ({ screen: SCREENS.HOME })],
  [(link) => isOn(link['wellness-assessment-form']) && link.formURL, toForm],
  [
    (link) => isOpened(link, '/checkout') || isUnknown(link, '/checkout') || isOn(link.checkout),
    () => ({ screen: SCREENS.CHECKOUT_INTERSTITIAL }),
  ],
];

/** Where the data of a link leads; nothing when no rule knows. */
export function getRouteData(params: BranchParams): INavigationTarget | undefined {
  const { isGeneric, targetRoute, ...link } = linkData(params) ?? {};
  if (isEmptyObject(link)) return undefined;
  const rule = RULES.find(([holds]) => holds(link));
  // By that record a login is told from a link that only names its screen.
  const nested = omit({ ...nestedRecords(params) }, ['navigationRouteParams']);
  if (rule) return rule[1](link, nested);
  if (!isOn(isGeneric) || !targetRoute) return undefined;
  const { nestedScreen, screen: page } = link;
  return { ...nested, ...link, ...(nestedScreen && page && { params: { screen: page } }), screen: String(targetRoute) };
}

export const checkParamsForBranchDeepLink = (params: BranchParams): boolean => Boolean(params['+clicked_branch_link']);

/** Where a link of the link service leads by its data. */
export function branchRoutesHandler({ error, params }: IBranchEvent): INavigationTarget | undefined {
  if (error || !params || !checkParamsForBranchDeepLink(params)) return undefined;
  return getRouteData({ ...params, custom_RootUrl: BRAND_CONFIG.BRANCH_ROOT_URL });
}

/** The same, as far as the routes themselves allow it. */
export function resolveBranchLink(event: IBranchEvent): Destination | undefined {
  const target = branchRoutesHandler(event);
  return target && readTarget(target);
}
