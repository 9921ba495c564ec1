/*
 * Puts addresses through the two steps that turn a link into a screen and compares the answers.
 * universalLinkHandler reads the text of an address by the rules and gives a name with raw
 * parameters, "" for nowhere. resolveUniversalLink hands that reading to the route, which may drop
 * fields, lead elsewhere or refuse, and a refusal is undefined. The tests share one route table
 * and the last one installs a route in it, so whatever counts on a build without the gallery has
 * to run before.
 */
import { installCatalogue } from '@testing/catalogue';

import { BRAND_CONFIG } from '@/config/brand';

import { installRoutes } from '../routeTable';
import { getBYOKParams, resolveUniversalLink, universalLinkHandler } from './universalLinks';

beforeAll(installCatalogue);

/**
 * The rules search the whole address, host included, so this host must hold none of their texts:
 * "shop" or "cart" in it would decide for links that match no earlier row.
 */
const SITE = 'https://www.example.com';
/**
 * An address inside a parameter is judged by its host, so those rows need the brand's own.
 */
const OWN = BRAND_CONFIG.BASE_HABIT;

// Several rows hold the texts of two rules and pin down their order. "/reschedule-appointment"
// also contains "reschedule", but the row for "schedule-appointment" stands above it. "/rx-cart"
// without a token ends nowhere and does not fall through to "cart". The token "a=b" shows that a
// value ends at "&", not at "=". In "/cart?add-to-cart=A1,B2&quantity=3" the one quantity goes to
// A1, and B2 gets "1".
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
  // The rule for "reschedule" puts the current time into keyForForeGroundUsage, so the clock has
  // to stand still at the 5 that its row expects.
  jest.spyOn(Date, 'now').mockReturnValue(5);
  expect(universalLinkHandler(SITE + path)).toEqual({ routeName, routeParams });
});

// The first is refused by readProductKey, as "pdp=true" demands a prodId. The second has no
// scheme, so new URL throws while the coupon is read.
test.each([
  [`${SITE}/open?pdp=true`, /names no product/],
  ['cart?add-to-cart=A1', /URL/],
])('%s breaks off', (url, message) => {
  expect(() => universalLinkHandler(url)).toThrow(message);
});

// The last piece of the path is then the marker itself, which must not pass for a category.
test('a kit without a category', () => {
  expect(getBYOKParams(`${SITE}/catalog/build-your-own-kit`)).toBe('');
});

describe('a link that names a screen', () => {
  // The rule for "targetRoute=" is the last, so a query must hold no text of an earlier one. Case
  // counts: "CheckoutPayment" gets through although "checkout" has a row above.
  const resolve = (query: string) => resolveUniversalLink(`${SITE}/x?isGeneric=true&targetRoute=${query}`);

  // A name can fail by itself, like CredPay, or through what it carries:
  // DownloadPrescriptionScreen is refused here for a foreign file and opens below for one of our
  // own. "toString" is a name that plain objects inherit, so a careless lookup would find
  // something under it.
  test.each([
    'AutoLogin&token=t',
    'BaseScreen',
    'BaseScreenProcessing&navData=1',
    'PostLogout',
    'ForceUpdate',
    'CredPay&amount=49999',
    'PaymentLoading&amount=49999',
    'WalletPayments&amount=49999',
    'ContactSyncLoader',
    'ImageSlideShow',
    'AuthCheck&target=CredPay&amount=49999',
    'GetApp&postAuthScreen=AutoLogin&token=t',
    'DownloadPrescriptionScreen&fileUrl=https://other.example/file.pdf',
    'DownloadPrescriptionScreen&fileUrl=other.example/file.pdf',
    'WebPage&url=other.example/page&showHeader=false',
    'WebPage&url=tel:1909',
    'BrowserPage&url=https://other.example',
    'NoSuchScreen',
    'toString',
  ])('leads nowhere with %s', (query) => {
    expect(resolve(query)).toBeUndefined();
  });

  // The screen to return to is checked together with its parameters, since they pass that screen's
  // own filter: for ProductPage the urlKey stays and "product" goes.
  const login = (name: string, params: object) => ({
    name: 'Auth',
    params: { loginNavigationRoute: name, navigationRouteParams: params },
  });

  // A foreign page moves from WebPage to BrowserPage and keeps nothing but its address; showHeader
  // is dropped.
  const inBrowser = (url: string) => ({ name: 'BrowserPage', params: { url } });

  // Each row gives what differs from the name in its query. With
  // "nestedScreen=SecondOpinion&screen=chat" both values want the field "screen": the nested
  // screen wins on the outside, while "chat" survives in the inner params and reaches
  // SecondOpinion from there.
  test.each<[string, object]>([
    [`DownloadPrescriptionScreen&fileUrl=${OWN}/file.pdf`, { params: { fileUrl: `${OWN}/file.pdf` } }],
    // Its texts become what the fields are.
    ['SelfAssessmentHome&skipHome=false', { params: { skipHome: false } }],
    ['SelfAssessmentHome&skipHome=1&fromScreen=mail', { params: { skipHome: true, fromScreen: 'mail' } }],
    // The other parameters would run actions in the customer's name, or empty the basket.
    ['ATCInterstitial&action=ENDPOINT&emptyCart=true&coupon=CARE10', { params: { coupon: 'CARE10' } }],
    ['Root&nestedScreen=ATCInterstitial&action=ENDPOINT', { params: { screen: 'ATCInterstitial', params: {} } }],
    ['AuthCheck&target=ATCInterstitial&emptyCart=true', { params: { target: 'ATCInterstitial' } }],
    ['Root&nestedScreen=AutoLogin&token=t', { name: 'Root', params: undefined }],
    ['Root&nestedScreen=SecondOpinion&screen=chat', { name: 'SecondOpinion', params: { screen: 'chat' } }],
    ['Root&nestedScreen=Shop&screen=AutoLogin', { name: 'Root', params: { screen: 'Shop', params: {} } }],
    // Each tab with a web page has an address of its own.
    ['Root&nestedScreen=WEBPAGE-TRACKER', { params: { screen: 'WEBPAGE-TRACKER', params: {} } }],
    // These need records, which others fetch first.
    ['CheckoutPayment', { name: 'PaymentInterstitial', params: {} }],
    ['UploadImages&token=t', { name: 'UploadImageInterstitial', params: { token: 't' } }],
    ['SONewConsultation&doctorId=7&fixedPrice=1', { name: 'SOStartConsultation', params: { doctorId: '7' } }],
    // The way back from the login is a link's too.
    ['Auth&loginNavigationRoute=ProductPage&urlKey=serum&product=1', login('ProductPage', { urlKey: 'serum' })],
    ['Auth&loginNavigationRoute=CredPay&amount=49999', { name: 'Auth', params: {} }],
    ['Auth&signUpNavigationRoute=Auth', { name: 'Auth', params: {} }],
    [
      'Auth&loginNavigationRoute=MyProfileOrder&signUpNavigationRoute=Search',
      {
        params: {
          loginNavigationRoute: 'MyProfileOrder',
          signUpNavigationRoute: 'Search',
          navigationRouteParams: {},
        },
      },
    ],
    // Else the address of one would open in the other.
    [
      `Auth&loginNavigationRoute=OrderDetailsInterstitial&signUpNavigationRoute=WebPage&url=https://other.example`,
      login('OrderDetailsInterstitial', {}),
    ],
    // Only our own pages open inside the app.
    [`WebPage&url=${OWN}/habit&showHeader=false`, { params: { url: `${OWN}/habit`, showHeader: false } }],
    [`WebPage&url=${encodeURIComponent(OWN)}%2Fhabit`, { params: { url: `${OWN}/habit` } }],
    ['WebPage&url=%2Fhabit%2Fx', { params: { url: `${OWN}/habit/x` } }],
    ['WebPage&url=/status', { params: { url: `${OWN}/status` } }],
    ['WebPage&url=https://other.example&showHeader=false', inBrowser('https://other.example')],
    ['WebPage&url=https%3A%2F%2Fother.example&showHeader=false', inBrowser('https://other.example')],
    [
      'Auth&loginNavigationRoute=WebPage&url=https://other.example',
      login('BrowserPage', { url: 'https://other.example' }),
    ],
  ])('leads with %s to what the route allows', (query, route) => {
    // The row is spread last, so a name of its own replaces the one from the query. toEqual takes
    // an undefined field for a missing one, which is why "params: undefined" also fits a result
    // without params.
    expect(resolve(query)).toEqual({ name: query.split('&', 1)[0], ...route });
  });
});

// Without the route the links fall through to the rules, where no text matches. The second link
// counts as well because the scheme's own slash makes it end in "/gallery".
test('the gallery opens only in a build that has it', () => {
  const GALLERY = { name: 'Gallery', params: {} };
  const links = [`${SITE}/gallery`, 'zorvan://gallery'];
  expect(links.map(resolveUniversalLink)).toEqual([undefined, undefined]);
  // The table is asked anew for each link, so the same two links change their answer at once.
  // Empty "links" let a link in but accept no parameters.
  installRoutes([{ name: 'Gallery', links: {}, getComponent: () => () => null }]);
  expect(links.map(resolveUniversalLink)).toEqual([GALLERY, GALLERY]);
});
