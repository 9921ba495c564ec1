/*
 * Checks the property builders of the commerce events by the objects they return for small
 * hand-made carts and customers. Some tests compare the whole object, while a table of partial
 * comparisons covers many other events. The payment summary and the phone numbers are tested by
 * themselves, and the last test runs every builder of `COMMERCE_BUILDERS` on absent and broken
 * data. The fixtures are shared, so a change to a price or flag in `cart` moves expected values in
 * several tests.
 */
import { logError } from '@/core/errors/logError';

import { COMMERCE_BUILDERS, getCartDetailsForAnalytics, getPhoneWithCountryCode, processCartViewedForCt } from '.';
import type { PropertyBuilder } from '../types';

jest.mock('@/core/errors/logError');
// Calls recorded by one test would otherwise count in the next, and one test expects `logError`
// not to have been called.
beforeEach(() => jest.clearAllMocks());

/**
 * With a discounted price of 0, the expected price is the actual one, 999.
 */
const serum = {
  urlKey: 'hair-serum',
  title: 'Hair Serum',
  sku: 'HS1',
  category: 'hair',
  pricing: { actualPrice: 999, discountedPrice: 0 },
  types: { kits: true },
};

/** Two lines, the first without a title; the wallet pays a part. */
const cart = {
  products: [
    { item: { urlKey: 'hair-serum', sku: 'HS1', category: 'hair', productURL: '/hair-serum' }, quantity: 1 },
    { item: { urlKey: 'comb', title: 'Comb', sku: 'C1', productURL: '/comb', isRx: true }, freeProduct: true },
  ],
  displayDiscountedPrice: 1150,
  discountedPrice: '1150',
  totalAmount: 1200,
  billingSummary: { analyticsInfo: { shippingAmount: 49, discountAmount: 50, subtotal: 1101 } },
  appliedDiscount: {
    discount: { wallet: { isApplied: true, value: '150' }, coupon: { isApplied: true, value: 'NEW' } },
  },
  rxStatus: { hasRx: true, hasInstantRx: true },
  pricing: [null, { label: 'Shipping Charges', value: '₹49' }],
  analyticsData: { amount: 900, tags: ['a', 'b'] },
};
/**
 * Logged in and a repeat buyer, so the user type is 'Repeat' and the wallet balance 120 rather
 * than '-'.
 */
const customer = { isLoggedIn: true, repeatUser: true, walletPoints: 120, phoneNumber: '9000000000' };
const context = { cart, user: customer };

test('a product added from the search results', () => {
  const position = { cardPosition: 3, tagPosition: -1, query: 'serum' };
  const sent = COMMERCE_BUILDERS.ADD_TO_CART_CLICK(
    { product: serum, source: 'Search', analyticsProperties: position },
    {},
  );
  // Equality is on the whole object, so an extra property fails the test too. The space at the end
  // of 'Product Name ' belongs to the key.
  expect(sent).toEqual({
    'Product ID': 'hair-serum',
    'Product Name ': 'Hair Serum',
    'SKU Code': 'HS1',
    MRP: 999,
    Price: 999,
    'Discount percentage': '',
    'Rx Product': false,
    'Item Type': 'kit',
    'Product Type': 'otc',
    Category: 'hair',
    SubCategory: '',
    URL: '',
    source: 'Search',
    'source URL of ATC': '',
    cardPosition: 3,
    query: 'serum',
    tagPosition: -1,
    'Self diagnosis category': 'hair',
    'Self diagnosis stage': '',
    'Self diagnosis concern': '',
    'Self diagnosis severity': '',
    basePdpId: '',
  });
});

test("a cart seen: the back end's own properties win, and each service gets its form", () => {
  const seen = { cart, page: 'Rx Cart', couponCodeValue: 'NEW' };
  // The amount 900 comes from `analyticsData` and replaces 1150. The net amount is still 1150 less
  // 150, since the back end sends no value for it. The texts ',Comb' and 'hair,' keep an empty
  // place for the line without a title or category.
  const expected = {
    'Cart Page': 'Rx Cart',
    amount: 900,
    'Product ID': 'hair-serum,comb',
    'product Name': ',Comb',
    'Sku Code': 'HS1,C1',
    'Total Items': 2,
    'Rx Product': true,
    'Shipping Charged': true,
    'Shipping Amount': 49,
    'Free Gift Items': 1,
    URL: '/hair-serum,/comb',
    Category: 'hair,',
    source: '',
    'Cart Type': 'Instant RX',
    'Coupon Code': 'NEW',
    'Coupon Applied': true,
    'Wallet Balance': 120,
    'Wallet Used': true,
    'Discount Amount': 50,
    'Wallet Money Used': '150',
    Subtotal: 1101,
    'Net Payable Amount': 1000,
    tags: ['a', 'b'],
    'Wallet Callout Displayed': false,
  };
  expect(COMMERCE_BUILDERS.CART_VIEWED(seen, context)).toEqual(expected);
  // CleverTap's form has no instant-prescription step, so the type stays 'RX', and the list of
  // tags becomes text.
  expect(processCartViewedForCt(seen, context)).toEqual({ ...expected, 'Cart Type': 'RX', tags: 'a,b' });
});

describe('what the reports get of', () => {
  // The builders run while this table is put together, before its tests start, so one that throws
  // breaks the whole file and not just its row. Each row holds a name, the result and the
  // properties to find in it; `toMatchObject` ignores whatever else the result has.
  test.each([
    [
      'a product whose price stands beside its `pricing`',
      COMMERCE_BUILDERS.BUY_NOW_CLICKED({ product: { ...serum, pricing: null, discountedPrice: 499 } }, {}),
      { Price: 499, 'Total Cart amount': '0', 'Total Cart Items': 0, 'Checkout Type ': 'Cart Checkout' },
    ],
    [
      'an offer chosen on the buy-now sheet',
      COMMERCE_BUILDERS.BUYNOW_CHECKOUT(
        { product: { name: 'Pack of 2', actualPrice: 1800 }, baseProduct: serum, isOneClickCheckout: true },
        context,
      ),
      { 'Product Name ': 'Pack of 2', Price: 1800, 'Base Price': 999, 'Checkout Type ': 'Buy Now One Click' },
    ],
    [
      'a chosen variant',
      COMMERCE_BUILDERS.VARIANT_CLICK(
        { product: serum, urlKey: 'serum-30', diagnosisData: { stage: ['1', '2'], severity: null } },
        {},
      ),
      {
        'Base Product ID': 'hair-serum',
        'Base Item Type': 'kit',
        'Product ID': 'serum-30',
        'Self diagnosis stage': '1,2',
      },
    ],
    [
      'pictures seen by a guest',
      COMMERCE_BUILDERS.VIEW_ALL_IMAGES_SEEN({ id: 'hair-serum' }, {}),
      { 'Product ID': 'hair-serum', 'User Type': '-', 'Content Type': 'Image' },
    ],
    [
      'a checkout that nothing is told of',
      COMMERCE_BUILDERS.CHECKOUT_CLICKED({}, {}),
      {
        amount: 0,
        'RX Exists': {},
        'Slots Chosen': 'NA, NA, NA',
        'Free Gift Items': '0',
        'Wallet Balance': '0',
        Source: '',
      },
    ],
    [
      "an address of the checkout partner's",
      COMMERCE_BUILDERS.ADDRESS_FILLED({ source: 'Cart_New', address: { source: 'gokwik', city: 'Pune' } }, context),
      { city: 'Pune', amount: '1150', 'Cart Type': 'RX', 'Email Field': true, 'Gokwik Address Used': true },
    ],
    [
      'the third address edited',
      COMMERCE_BUILDERS.ADDRESS_EDIT({ source: 'Profile_Edit', emailRegistered: true, address: { index: 2 } }, {}),
      { 'Address Rank': 3, 'Email Field': false, 'Gokwik Address Used': false },
    ],
    [
      'a cart paid in cash',
      COMMERCE_BUILDERS.PAY_CLICKED({ type: 'CASH_ON_DELIVERY' }, context),
      { amount: 1200, 'Wallet Used': false, 'Number of Saved Cards': 0, 'Wallet Recharge Amount': '-', Section: '' },
    ],
    [
      'a cart paid by card',
      COMMERCE_BUILDERS.PAY_CLICKED({ type: 'CARD', savedCardsCount: 2, section: 'Cards' }, context),
      { amount: 1150, 'Wallet Used': true, 'Net Payable Amount': 1050, 'Saved Card': true, Section: 'cards' },
    ],
    [
      'a method chosen for a product that skips the cart',
      COMMERCE_BUILDERS.PAYMENT_SELECTED({}, { product_pdp: { ...serum, id: 7 } }),
      { 'Product ID': 7, URL: 'hair-serum', 'Total Items': 0, 'Checkout Type': 'Cart Checkout' },
    ],
    [
      'an order paid',
      COMMERCE_BUILDERS.THANKYOU_PAGE_VIEW({ orderId: 'O1' }, { cart: {}, cartDataForPayment: cart, user: null }),
      {
        'Charged ID': 'O1',
        amount: '1150',
        'Total Items': 2,
        'Shipping Amount': 49,
        'Discount Amount': 50,
        'Ph No': '',
        Type: 'RX',
      },
    ],
    [
      'a coupon that is not applied',
      COMMERCE_BUILDERS.APPLY_DISCOUNT_CLICKED({ coupon: 'NEW', coupon_applied: false }, context),
      {
        'Coupon Code': '-',
        'User Type': 'Repeat',
        'Shipping Amount': 49,
        'Shipping Charged': true,
        'Wallet Balance': 120,
      },
    ],
    [
      'a coupon tried by a guest',
      COMMERCE_BUILDERS.COUPON_CODE({ coupon: 'NEW' }, { cart, user: { walletPoints: 5 } }),
      { 'Coupon Code': 'NEW', Number: '-', 'Rx Product': true, 'User Type': '-', 'Wallet Balance': '-' },
    ],
    [
      'a wallet recharge',
      COMMERCE_BUILDERS.WALLET_PAY_CLICKED({ Source: 'Wallet', amount: 500, bonus: 50 }, { cart: {} }),
      { 'Wallet Recharge Amount': 500, amount: 500, bonus: 50, 'Shipping Charged': false, 'user type': '-' },
    ],
    [
      'a cancelled order without a comment',
      COMMERCE_BUILDERS.CANCEL_ORDER_CONFIRMED({ order_no: 12, user_comment: '' }, {}),
      { orderNo: 12, Comment: '-', refundSource: '-' },
    ],
    [
      'an appointment moved',
      COMMERCE_BUILDERS.APPOINTMENT_RESCHEDULED({ IA: false }, { appointmentDetailsData: { appointmentId: 'A1' } }),
      { IA: false, appointmentID: 'A1' },
    ],
    ['a password that nobody sent', COMMERCE_BUILDERS.OTP_FILLED({ Source: 'Cart' }, {}), { Source: 'Cart', a: '' }],
  ])('%s', (_, sent, expected) => expect(sent).toMatchObject(expected));
});

test('the payment methods on offer stand beside what else the page tells', () => {
  // The third section's methods are not a list, which ends the reading: UPI, CARD and
  // CASH_ON_DELIVERY are found, WALLET behind it is not. The null between the two methods has no
  // name and drops out.
  const sections = [
    { sectionType: 'compound', methods: [{ analytics: { method: 'UPI' } }, null, { analytics: { method: 'CARD' } }] },
    { sectionType: 'solo', analytics: { method: 'CASH_ON_DELIVERY' } },
    { sectionType: 'compound', methods: 'none' },
    { sectionType: 'solo', analytics: { method: 'WALLET' } },
  ];
  // `simplBalance` gets no new name from the builder and goes out as it came. Comparing the whole
  // object is what proves that WALLET and `sections` are absent.
  expect(COMMERCE_BUILDERS.PAYMENT_ELIGIBILITY({ sections, simplBalance: 20 }, { savedCardsCount: 1 })).toEqual({
    'COD blocked': false,
    'Simpl Enabled': false,
    'Lazypay Enabled': false,
    'Cred Enabled': false,
    'Saved Card': true,
    'Number of Saved Cards': 1,
    'Payment Type': 'Order',
    'Simpl Error Code': '',
    'Recommended Section': false,
    'Preferred Section': false,
    simplBalance: 20,
    UPI: true,
    CARD: true,
    CASH_ON_DELIVERY: true,
  });
});

test('several products added at once', () => {
  const build = COMMERCE_BUILDERS.MULTI_ADD_TO_CART;
  const [line] = cart.products;
  // Equal products stay separate entries, each with its own quantity: 1 and 2 are not added up to
  // 3.
  expect(build({ products: [line, { ...line, quantity: 2 }], source: '' }, {})).toEqual({
    'Product IDs': 'hair-serum,hair-serum',
    Quantities: '1,2',
    'SKU Codes': 'HS1,HS1',
  });
  expect(logError).not.toHaveBeenCalled();
  // One line without an item is enough to give up the whole event: the builder returns an empty
  // object and logs the error instead of throwing.
  expect(build({ products: [line, {}], source: 'Report' }, {})).toEqual({});
  expect(logError).toHaveBeenCalledWith(expect.any(Error), { context: 'processMultiAddToCart' });
});

// Each row gives a data layer, the expected title and the expected net amount: 1200 - 150 = 1050,
// then 1024.9 - 150 = 874.9 with paise. The empty cart has no wallet applied, so 0 stays 0, and
// its title comes from `product_pdp`.
test.each([
  ['a cart whose first line has no title', { cart, product_pdp: serum }, ',Comb', 1050],
  ['a cart with paise', { cart: { ...cart, totalAmount: 1024.9 } }, ',Comb', 874.9],
  ['an empty cart', { cart: { totalAmount: 0 }, product_pdp: serum }, 'Hair Serum', 0],
])('the payment summary of %s', (_, dataLayer, title, netPayableAmount) => {
  const { dataLayerProductValues, discountValues } = getCartDetailsForAnalytics(dataLayer);
  expect(dataLayerProductValues.title).toBe(title);
  expect(discountValues.netPayableAmount).toBe(netPayableAmount);
});

// A plus sign alone doesn't keep a number as it is: '+9000000000' has ten digits where eleven or
// twelve are needed, so the prefix is added. A missing number gives the bare prefix.
test.each([
  ['9000000000', '+919000000000'],
  ['+919000000000', '+919000000000'],
  ['+9000000000', '+91+9000000000'],
  [undefined, '+91'],
])('the phone number %s is %s for the services', (phone, expected) => {
  expect(getPhoneWithCountryCode(phone)).toBe(expected);
});

test('no builder fails for want of data', () => {
  // Null differs from undefined here, because default values in a parameter don't replace it. The
  // null cart line and the number in `pricing` put the reading of lines and price rows to the
  // test.
  const emptied = {
    product: null,
    cart: { products: [null], pricing: 5 },
    address: null,
    sections: null,
    products: null,
  };
  const nothing = { user: null, cart: 'none', cartDataForPayment: null, product_pdp: null };
  // The builders take different event data; `never` is a type that fits them all, hence the casts
  // below. `processCartViewedForCt` is not in the table, so this loop doesn't run it.
  for (const build of Object.values<PropertyBuilder<never>>(COMMERCE_BUILDERS)) {
    expect(build({} as never, {})).toEqual(expect.any(Object));
    expect(build(emptied as never, nothing)).toEqual(expect.any(Object));
  }
});
