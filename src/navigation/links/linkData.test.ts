import { readLinkData } from './linkData';

test.each(['targetRoute', 'appScreen', 'loginNavigationRoute'])(
  'a link that names the filling of the cart as its %s can only add to the basket',
  (field) => {
    const allowed = { [field]: 'ATCInterstitial', coupon: 'CARE10', source: 'Mail' };
    expect(readLinkData({ ...allowed, action: 'ENDPOINT', emptyCart: true, doctor: true })).toEqual(allowed);
  },
);
