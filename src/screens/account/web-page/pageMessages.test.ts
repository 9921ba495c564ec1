import { appActionOf, readPageMessage } from './pageMessages';

const webView = { current: null };

test.each([
  ['APP_NAV', { path: 'Cart', shouldReplace: true }, 'APP_NAV', { path: 'Cart', shouldReplace: false }],
  ['APP_NAV', { replaceNav: 1 }, 'APP_NAV', { replaceNav: 1, shouldReplace: true }],
  [
    'BOTTOM_TAB',
    { name: 'Shop', a: 1, params: { a: 2, path: 'X' } },
    'APP_NAV',
    expect.objectContaining({ path: 'Shop', a: 2 }),
  ],
  ['OPEN_CONSULT', { path: 'X', a: 1 }, 'APP_NAV', { path: 'Root', screen: 'SecondOpinion' }],
  ['OPEN_PDP', { productKey: 'oil' }, 'APP_NAV', { path: 'ProductPage', productKey: 'oil', urlKey: 'oil' }],
  ['ADD_TO_CART_MULTIPLE', { items: [] }, 'ADD_TO_CART_MULTIPLE_AND_RESET_CART', { items: [] }],
  ['SYNC_TODAY_STEPS', { a: 1 }, 'SYNC_TODAY_STEPS', { webView, a: 1 }],
  ['constructor', 'no record', 'constructor', {}],
])('%s with %j', (actions, sent, action, actionData) => {
  const message = readPageMessage(JSON.stringify({ actions, actionData: sent }));
  expect(appActionOf(message, webView)).toEqual({ action, actionData });
});

test.each(['no JSON', 'null', '[]'])('"%s" is an empty message', (posted) => {
  expect(readPageMessage(posted)).toEqual({ actions: '', actionData: {} });
});
