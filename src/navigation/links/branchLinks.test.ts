import { BRAND_CONFIG } from '@/config/brand';

import { branchRoutesHandler } from './branchLinks';

const R = BRAND_CONFIG.BRANCH_ROOT_URL;
const SITE = BRAND_CONFIG.BASE_HABIT;
const CLICK = { '+clicked_branch_link': true };
const ALL = { ...CLICK, custom_RootUrl: R };

const follow = (params: object) => branchRoutesHandler({ params: { ...CLICK, ...params } });

test.each<[object, object | undefined]>([
  [
    { pdp: 'true', prodId: 'serum', shop: 'true' },
    { screen: 'ProductPage', urlKey: 'serum' },
  ],
  [
    { category: 'true', cat_name: 'skm', id: 1 },
    { ...ALL, screen: 'Root', nestedScreen: 'Shop', category: 'skin', cat_name: 'skm', id: 1 },
  ],
  [
    { category: 'true', cat_name: 'constructor' },
    { ...ALL, screen: 'Root', nestedScreen: 'Shop', category: 'constructor', cat_name: 'constructor' },
  ],
  [
    { '~referring_link': `${R}/shop` },
    { ...ALL, '~referring_link': `${R}/shop`, screen: 'Root', nestedScreen: 'Shop' },
  ],
  [
    { consult: 'true', id: 1 },
    { screen: 'Root', nestedScreen: 'SecondOpinion' },
  ],
  [{ 'my-orders': 'true' }, { screen: 'MyProfileOrder' }],
  [{ 'contact-us': 'true' }, { screen: 'MyProfileContactUs' }],
  [{ '+non_branch_link': `${R}/cart` }, { screen: 'Cart' }],
  [
    { blogPost: 'true', slug: 'sleep' },
    { screen: 'WebPage', url: `${SITE}/blog/sleep` },
  ],
  [{ blog_post: 'true' }, { screen: 'WebPage', url: `${SITE}/blog/` }],
  [
    { userLogin: 'true', token: 't', appScreen: 'Cart' },
    {
      screen: 'AutoLogin',
      token: 't',
      navigationRouteParams: { ...ALL, userLogin: 'true', token: 't', appScreen: 'Cart' },
    },
  ],
  [
    { '~referring_link': `${R}/wv/habit/sleep`, type: 'h1', day: 2, $og_title: 'Sleep' },
    {
      screen: 'Home',
      openWebView: true,
      redirectURL: `${SITE}/habit/sleep?type=h1&day=2`,
      queries: { type: 'h1', day: 2 },
    },
  ],
  // Without its own "/" the path would become part of the host.
  [
    { '~referring_link': `${R}/wv/a/wv.example.org` },
    { screen: 'Home', openWebView: true, redirectURL: `${SITE}/a/wv.example.org`, queries: {} },
  ],
  [{ '~referring_link': R }, { screen: 'Home' }],
  [
    { 'wellness-assessment-form': 'true', formURL: 'https://form.example', action: 'WEB_VIEW', from: 'sms' },
    {
      screen: 'FormWebViewInterstitial',
      action: 'WEB_VIEW',
      actionData: { url: 'https://form.example', from: 'sms', path: 'WebPage' },
    },
  ],
  [
    { 'wellness-assessment-form': 'true', formURL: '/form', action: 'SET_IN_LOCAL_STORAGE' },
    { screen: 'FormWebViewInterstitial', action: '', actionData: { url: '/form', path: 'WebPage' } },
  ],
  [{ checkout: 'true' }, { screen: 'CheckoutInterstitial' }],
  [
    { isGeneric: 'true', targetRoute: 'HabitHome', day: 2 },
    { ...ALL, screen: 'HabitHome', day: 2 },
  ],
  [{ '~referring_link': `${R}/other` }, undefined],
])('%j', (params, target) => {
  expect(follow(params)).toEqual(target);
});

test('only texts, numbers and flags reach a screen', () => {
  const params = { isGeneric: 'true', targetRoute: 'SOGenericForm', id: 1, user: { id: 2 }, steps: [1], none: null };
  expect(follow(params)).toEqual({ ...ALL, screen: 'SOGenericForm', id: 1 });
});

test('a link reaches the login only by the rule made for it', () => {
  expect(follow({ isGeneric: 'true', targetRoute: 'AutoLogin', token: 't' })).toBeUndefined();
  const shop = follow({ shop: 'true', screen: 'AutoLogin', nestedScreen: 'AutoLogin', path: 'AutoLogin' });
  expect(shop).toEqual({ ...ALL, shop: 'true', screen: 'Root', nestedScreen: 'Shop' });
});

test.each([{ error: 'Offline', params: { ...CLICK, cart: 'true' } }, {}, { params: { cart: 'true' } }])(
  'the event %j leads nowhere',
  (event) => {
    expect(branchRoutesHandler(event)).toBeUndefined();
  },
);
