import { AxiosError, AxiosHeaders } from 'axios';

import { apxor } from '@/platform/marketing/apxor';
import { branch } from '@/platform/marketing/branch';
import { cleverTap } from '@/platform/marketing/clevertap';
import { firebaseAnalytics } from '@/platform/marketing/firebase-analytics';
import { mixpanel } from '@/platform/marketing/mixpanel';

import {
  analytics,
  APXOR_PANEL_EVENTS,
  BRANCH_EVENTS,
  CLEVER_TAP_EVENTS,
  EVENT_MAP,
  FIRE_BASE_EVENTS,
  forgetCustomer,
  MIX_PANEL_EVENTS,
  pushToDataLayer,
  recordOnAllAnalytics,
  type ReportedEvent,
  triggerAllAnalyticsEvents,
} from '.';

const SERVICES = { cleverTap, mixpanel, apxor, firebaseAnalytics, branch };
const EVENT_OPERATIONS: readonly unknown[] = ['recordEvent', 'track', 'logAppEvent', 'logEvent'];

/** What each service got since the last look: an event's name, and what goes with it. */
async function takeEvents(): Promise<Record<string, unknown[][]>> {
  await new Promise(setImmediate);
  const received = Object.entries(SERVICES).map(([service, { takeCalls }]) => [
    service,
    takeCalls().flatMap(([operation, ...event]) => (EVENT_OPERATIONS.includes(operation) ? [event] : [])),
  ]);
  return Object.fromEntries(received);
}

const customer = {
  isLoggedIn: true,
  repeatUser: true,
  emailRegistered: true,
  email: 'asha@example.com',
  phoneNumber: '9000000000',
};
const serum = {
  urlKey: 'night-serum',
  title: 'Night Serum',
  category: 'skin',
  pricing: { actualPrice: 499, discountedPrice: 0 },
};
const cart = { products: [{ item: serum }], displayDiscountedPrice: 450, totalAmount: 499 };
const cartFacts = { source: 'Cart', items: [{ id: 1 }] };

beforeEach(async () => {
  forgetCustomer();
  pushToDataLayer({ user: customer, cart, deepLinkParams: { utm_source: 'mail', token: 'SECRET' } });
  await takeEvents();
});

test('each service learns in its own words who did it', async () => {
  analytics.trigger(EVENT_MAP.LOGIN, { Source: 'Cart' });
  const event = { Source: 'Cart', platform: 'ios', LUMO: true };
  const { email } = customer;
  const who = { 'logged in': true, 'user type': 'repeat' };
  expect(await takeEvents()).toEqual({
    cleverTap: [['Login', { ...event, ...who, Email: email }]],
    mixpanel: [['Login', { ...event, ...who, Email: email, email, language: 'en', utm_source: 'mail' }]],
    apxor: [['Login', { ...event, isLoggedIn: true, Email: email }]],
    firebaseAnalytics: [],
    branch: [],
  });
});

/** The services that take nearly every event. */
const MAIN = ['cleverTap', 'mixpanel', 'apxor'];
const to = (services: readonly string[], ...event: unknown[]) =>
  Object.fromEntries(Object.keys(SERVICES).map((name) => [name, services.includes(name) ? [event] : []]));

test.each<[string, () => void, object]>([
  [
    'a launch',
    () => analytics.trigger(EVENT_MAP.APP_LAUNCHED, { launchLink: 'zorvan://shop?rt=SECRET&page=2', rt: 'SECRET' }),
    to(MAIN, 'App Opened', { launchLink: 'zorvan://shop?rt=&page=2' }),
  ],
  [
    'a login',
    () => analytics.trigger(EVENT_MAP.APP_OTP_VERIFIED, { source: 'Cart', authType: 'OTP' }),
    {
      ...to(['cleverTap', 'mixpanel'], 'App OTP Verified', { source: 'Cart', authType: 'OTP' }),
      firebaseAnalytics: [['otpVerifiedLogin', { source: 'Cart', authType: 'OTP', isLoggedIn: true, platform: 'ios' }]],
      branch: [
        [
          'LOGIN',
          { canonicalIdentifier: 'LOGIN' },
          { customData: { data: '{source:"Cart",authType:"OTP",LUMO:"true"}', phoneNumber: '9000000000' } },
        ],
      ],
    },
  ],
  [
    'a product seen',
    () => analytics.trigger(EVENT_MAP.PRODUCT_PAGE_VIEWED, { product: serum, source: 'Shop' }),
    {
      ...to(MAIN, 'Product Page Viewed', {
        'Product ID': 'night-serum',
        'Product Name ': 'Night Serum',
        Source: 'Shop',
      }),
      firebaseAnalytics: [['PDP_Viewed', { category: 'skin', productId: 'night-serum', sellingPrice: 499 }]],
    },
  ],
  [
    'a product in the cart',
    () => analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product: serum, source: 'Shop' }),
    {
      ...to(MAIN, 'Add To Cart Clicked', {
        'Product ID': 'night-serum',
        Price: 499,
        source: 'Shop',
        tagPosition: '-1',
      }),
      firebaseAnalytics: [
        [
          'add_to_cart',
          { Category: 'skin', Product_ID: 'night-serum', Product_Name: 'Night Serum', Product_Price: 499 },
        ],
      ],
    },
  ],
  [
    'a cart seen',
    () =>
      analytics.trigger(EVENT_MAP.CART_VIEWED, { cart: { ...cart, rxStatus: { hasRx: true, hasInstantRx: true } } }),
    {
      cleverTap: [['Cart Viewed', { amount: 450, 'Cart Type': 'RX' }]],
      mixpanel: [['Cart Viewed', { amount: 450, 'Cart Type': 'Instant RX' }]],
      apxor: [['Cart Viewed', { cart: { displayDiscountedPrice: 450 } }]],
      firebaseAnalytics: [['view_cart', { isLoggedIn: true, platform: 'ios' }]],
      branch: [],
    },
  ],
  [
    'a checkout',
    () => analytics.trigger(EVENT_MAP.CHECKOUT_CLICKED, cartFacts),
    {
      ...to(MAIN, 'Checkout Clicked', { amount: 450, 'product Name': 'Night Serum', Source: 'Cart' }),
      firebaseAnalytics: [['begin_checkout', cartFacts]],
    },
  ],
  [
    'a checkout page',
    () => analytics.trigger(EVENT_MAP.CHECKOUT_VIEWED, { Slots_Chosen: '10:00' }),
    {
      ...to(['cleverTap', 'mixpanel'], 'Checkout Viewed', { Slots_Chosen: '10:00' }),
      apxor: [
        ['Checkout Viewed', { amount: 499, RX_Product: false, Products_Added: 'Night Serum', Slots_Chosen: '10:00' }],
      ],
    },
  ],
  [
    'a payment',
    () => analytics.trigger(EVENT_MAP.PAY_CLICKED, { type: 'UPI' }),
    {
      ...to(MAIN, 'Pay Clicked', { amount: 450, 'Method Type': 'UPI' }),
      firebaseAnalytics: [['purchase', { currency: 'INR', value: 499 }]],
    },
  ],
  [
    'a wallet topped up, with a cart left for later',
    () => analytics.trigger(EVENT_MAP.PAY_CLICKED, { paymentType: 'WALLET', rechargeAmount: 1000 }),
    {
      ...to(MAIN, 'Pay Clicked', { 'Wallet Recharge Amount': 1000 }),
      firebaseAnalytics: [['purchase', { currency: 'INR', value: 1000 }]],
    },
  ],
  [
    'an order',
    () => analytics.trigger(EVENT_MAP.PURCHASED, { orderId: 'A1', amount: 450 }),
    {
      ...to(['cleverTap', 'mixpanel'], 'Purchased', { orderId: 'A1', amount: 450 }),
      branch: [
        [
          'charged',
          { canonicalIdentifier: 'charged' },
          {
            LUMO: true,
            isLoggedIn: true,
            revenue: 450,
            currency: 'INR',
            customData: { data: '{transactionID:"A1",revenue:450,LUMO:"true"}', email: 'asha@example.com' },
          },
        ],
      ],
    },
  ],
  [
    'a consultation',
    () => analytics.trigger(EVENT_MAP.APPOINTMENT_BOOKED, { Category: 'skin', scheduleToken: 'SECRET' }),
    to(MAIN, 'Appointment Booked', { Category: 'skin' }),
  ],
  [
    'a finished form',
    () => analytics.trigger(EVENT_MAP.SA_SUBMITTED, { category: 'skin', formType: 'DA' }),
    to(['cleverTap', 'mixpanel'], 'Self Assessment Submitted', {
      Category: 'skin',
      'Phone Number': '9000000000',
      formType: 'DA',
    }),
  ],
  [
    'a habit of a page',
    () => triggerAllAnalyticsEvents('Habit Done', { category: 'hair', code: 'oil' }, 'HABIT'),
    to(MAIN, 'Habit Done', { category: 'hair', tracker: 'oil' }),
  ],
])('%s', async (_, send, expected) => {
  send();
  const received = await takeEvents();
  expect(received).toMatchObject(expected);
  expect(JSON.stringify(received)).not.toContain('SECRET');
});

test('of a failed request only what tells the fault goes out', async () => {
  const config = { headers: new AxiosHeaders({ tljwt: 'SECRET' }) };
  const response = { status: 409, statusText: '', headers: {}, config, data: { message: 'Slot taken' } };
  const error = new AxiosError('Status 409', '', config, {}, response);
  recordOnAllAnalytics('Booking Failed', { 'Error response': error });
  expect(await takeEvents()).toMatchObject(
    to(MAIN, 'Booking Failed', { 'Error response': { status: 409, message: 'Slot taken' } }),
  );
});

test('every event can do without data', async () => {
  pushToDataLayer({ user: undefined, cart: undefined });
  const received: Record<string, unknown[]> = {};
  for (const name of Object.values(EVENT_MAP)) {
    analytics.trigger<ReportedEvent>(name, {});
    for (const [service, events] of Object.entries(await takeEvents())) {
      (received[service] ??= []).push(...events.map(([sentName]) => sentName));
    }
  }
  const namesOf = (table: Readonly<Record<string, unknown>>) =>
    Object.values(EVENT_MAP).flatMap((name) => table[name] ?? []);
  expect(received).toEqual({
    cleverTap: namesOf(CLEVER_TAP_EVENTS),
    mixpanel: namesOf(MIX_PANEL_EVENTS),
    apxor: namesOf(APXOR_PANEL_EVENTS),
    // A page without its product would tell nothing.
    firebaseAnalytics: namesOf(FIRE_BASE_EVENTS).filter((name) => name !== 'PDP_Viewed'),
    branch: namesOf(BRANCH_EVENTS),
  });
});

test('a service that is down stops no other and no caller', async () => {
  const down = () => {
    throw new Error('Down');
  };
  const failures = [
    jest.spyOn(cleverTap, 'recordEvent').mockImplementation(down),
    jest.spyOn(mixpanel, 'track').mockImplementation(down),
    jest.spyOn(firebaseAnalytics, 'logEvent').mockImplementation(down),
  ];
  // @ts-expect-error An event's key isn't its name, and no service would know it.
  analytics.trigger('ADD_TO_CART_CLICK', { product: serum });
  // @ts-expect-error What an event's builders don't read doesn't compile.
  analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { produkt: serum });
  analytics.trigger(EVENT_MAP.PURCHASED, { orderId: 'A1' });
  for (const failure of failures) failure.mockRestore();
  const { apxor: [[added] = []] = [], branch: [[ordered] = []] = [] } = await takeEvents();
  expect([added, ordered]).toEqual(['Add To Cart Clicked', 'charged']);
});
