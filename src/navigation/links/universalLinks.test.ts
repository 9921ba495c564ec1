import { installRoutes } from '../routeTable';
import { getBYOKParams, resolveUniversalLink, universalLinkHandler } from './universalLinks';

const SITE = 'https://www.example.com';

test.each<[string, string, object]>([
  ['/dp/hair-serum/HS01?utm_source=sms', 'ProductPage', { urlKey: 'HS01' }],
  ['/dp/hair-serum/', 'ProductPage', { urlKey: 'hair-serum' }],
  ['/product/hair-serum/reviews', 'ProductPage', { urlKey: 'hair-serum' }],
  ['/product/hair-serum?utm_source=sms', 'ProductPage', { urlKey: 'hair-serum' }],
  ['/open?pdp=true&prodId=hair-serum&page=/product/x', 'ProductPage', { urlKey: 'hair-serum' }],
  ['/rx-cart?token=a=b&x=1', 'RxCartInterstitial', { scheduleToken: 'a=b' }],
  ['/rx-cart', '', {}],
  ['/upload-image?schedule_token=t1', 'UploadImageInterstitial', { token: 't1' }],
  ['/upload-image?token=t1', '', {}],
  ['/reschedule-appointment?token=t1', 'Root', { screen: 'Consult' }],
  ['/reschedule?token=t1', 'RescheduleAppointmentInterstitial', { tokenFromUrl: 't1', keyForForeGroundUsage: 5 }],
  ['/reschedule?token=', '', {}],
  ['/form-cart?id=1', 'FormCartAndReportInterstitial', { url: `${SITE}/form-cart?id=1` }],
  ['/orderdetails/7', 'OrderDetailsInterstitial', { url: `${SITE}/orderdetails/7` }],
  ['/my-orders', 'MyProfileOrder', {}],
  ['/blog/researching-hair', 'Search', {}],
  ['/consult', 'Root', { screen: 'Consult' }],
  ['/contactus', 'MyProfileContactUs', {}],
  ['/shop', 'Root', { screen: 'Shop', category: '', subcategory: '' }],
  ['/shop/hair/oils?sort=new', 'Root', { screen: 'Shop', category: 'hair', subcategory: 'oils', sort: 'new' }],
  ['/shop?go=/shop/hair', 'Root', { screen: 'Shop', category: 'hair', subcategory: '', go: '/shop/hair' }],
  ['/all-products/hair?category=skin', 'Root', { screen: 'Shop', category: 'skin', subcategory: '' }],
  ['/catalog/build-your-own-kit/hair?step=2', 'BuildYourOwnKit', { byokPageCategory: 'hair', step: '2' }],
  ['/wellness-assessment-form', 'SelfAssessmentForm', { source: 'form' }],
  [
    '/cart?add-to-cart=A1,B2&quantity=3&coupon=NEW%2010',
    'ATCInterstitial',
    { products: { A1: '3', B2: '1' }, coupon: 'NEW 10' },
  ],
  ['/checkout-v2', 'Cart', {}],
  ['/x?isGeneric=true&targetRoute=HabitHome&day=2', 'HabitHome', { isGeneric: 'true', day: '2' }],
  [
    '/x?isGeneric=true&targetRoute=Root&nestedScreen=Trends&id=2',
    'Root',
    { screen: 'Trends', params: { isGeneric: 'true', id: '2' } },
  ],
  ['/x?targetRoute=HabitHome', '', {}],
  ['/', '', {}],
])('%s', (path, routeName, routeParams) => {
  jest.spyOn(Date, 'now').mockReturnValue(5);
  expect(universalLinkHandler(SITE + path)).toEqual({ routeName, routeParams });
});

test.each([
  [`${SITE}/open?pdp=true`, /names no product/],
  ['cart?add-to-cart=A1', /URL/],
])('%s breaks off', (url, message) => {
  expect(() => universalLinkHandler(url)).toThrow(message);
});

test('a kit without a category', () => {
  expect(getBYOKParams(`${SITE}/catalog/build-your-own-kit`)).toBe('');
});

describe('a link cannot', () => {
  const GENERIC = '/x?isGeneric=true&targetRoute=';
  const rest = { isGeneric: 'true' };
  test.each<[string, string, object | null]>([
    ['log in', `${GENERIC}AutoLogin&token=t`, null],
    ['strand anybody on the way to the first screen', `${GENERIC}BaseScreen`, null],
    ['strand anybody between two screens', `${GENERIC}BaseScreenProcessing`, null],
    [
      'log in inside another route',
      '/shop?screen=AutoLogin&token=t',
      { screen: 'Root', nestedScreen: 'Shop', category: '', subcategory: '', token: 't' },
    ],
    ['log in by a second name', `${GENERIC}Cart&path=AutoLogin`, { ...rest, screen: 'Cart' }],
    [
      'open a screen without its records',
      `${GENERIC}UploadImages&id=1`,
      { ...rest, screen: 'UploadImageInterstitial', id: '1' },
    ],
    [
      'open one inside another route',
      `${GENERIC}Root&nestedScreen=SONewConsultation&id=1`,
      { ...rest, screen: 'Root', nestedScreen: 'SOStartConsultation', id: '1' },
    ],
  ])('%s', (_, path, target) => {
    expect(resolveUniversalLink(SITE + path)).toEqual(target);
  });
});

test('the gallery opens only in a build that has it', () => {
  const links = [`${SITE}/gallery`, 'zorvan://gallery'];
  expect(links.map(resolveUniversalLink)).toEqual([null, null]);
  installRoutes([{ name: 'Gallery', getComponent: () => () => null }]);
  expect(links.map(resolveUniversalLink)).toEqual([{ screen: 'Gallery' }, { screen: 'Gallery' }]);
});
