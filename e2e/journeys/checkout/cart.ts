/*
 * Tests the cart itself: logging in within it, quantities, milestones and coupons, a kit, the
 * wallet, a slot, and a back end that is slow or fails. LAYOUTS holds the texts and sums that the
 * two layouts show, and the loop makes two journeys out of each entry. `openCartWith` fills the
 * cart through a route, and `seeToPay` reads the total beside its label. Faults are set before the
 * action that is to meet them, since they act on requests still to come.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA, ONE_TIME_PASSWORD } from '../../../backend/data/people.ts';
import { type Customer, journey, watchFor } from '../../journey.ts';

const CART = '/portal/cart/V2';
const EMPTY = 'Missing Cart Items?';
/** Each layout has names of its own for them. */
const [PLUS, MINUS] = [/^incre/i, /^decre/i];

/** One more of the product passes a milestone. */
const LAYOUTS = [
  {
    layout: 'newer',
    brand: 'ZV',
    product: { urlKey: 'rosemary-hair-growth-serum', title: 'Rosemary Hair Growth Serum', quantity: 3 },
    below: { total: '₹1,647', milestone: 'Add products worth ₹352 to save ₹200 more' },
    above: { total: '₹2,196', milestone: 'You can save ₹200 more' },
    coupon: { button: 'APPLY', code: 'CARE200', total: '₹1,996' },
  },
  {
    layout: 'older',
    brand: 'RV',
    product: { urlKey: 'peptide-hair-serum', title: 'Peptide Hair Serum', quantity: 1 },
    below: { total: '₹649', milestone: 'Add products worth ₹50 to save ₹50' },
    above: { total: '₹1,298', milestone: 'You have unlocked ₹100 off' },
    coupon: { button: 'Apply', code: 'CARE100', total: '₹1,198' },
  },
] as const;

/**
 * Products are named by url key or by SKU, as the callers do both; the number is the quantity.
 */
async function openCartWith({ goTo, see }: Customer, products: Record<string, number>, coupon = ''): Promise<void> {
  await goTo('ATCInterstitial', { products, coupon });
  await see('Place Order');
}

/**
 * Goes from the label to its parent and looks for the amount there, so the same sum elsewhere in
 * the bill doesn't count.
 */
const seeToPay = ({ page }: Customer, total: string) =>
  page.getByText('To Pay', { exact: true }).locator('..').getByText(total, { exact: true }).waitFor();

for (const { layout, brand, product, below, above, coupon } of LAYOUTS) {
  journey(`a guest logs in without leaving the ${layout} cart, and goes on to the checkout`, async (customer) => {
    const { open, page, see, tap } = customer;
    await open(brand);
    await openCartWith(customer, { [product.urlKey]: product.quantity });
    await tap('Place Order');
    // The country code is dropped: the text after the next tap names the ten digits alone.
    await page.getByTestId('phoneNumber').fill('+91 9876543210');
    await tap('Get OTP');
    await see('OTP Sent to 9876543210');
    await page.getByTestId('otp').fill('9999');
    // `and` demands both of one element: the code's field itself must be marked as invalid.
    await page.getByTestId('otp').and(page.locator('[aria-invalid=true]')).waitFor();
    await see(/^This OTP is not right/);

    await page.getByTestId('otp').fill(ONE_TIME_PASSWORD);
    // The form goes away and the same product and total are still there, so the login has neither
    // left nor emptied the cart. The next "Place Order" leads on to the address.
    await page.getByTestId('otp').waitFor({ state: 'detached' });
    await see(product.title);
    await seeToPay(customer, below.total);
    await tap('Place Order');
    await see('Add New Address');
  });

  journey(`plus and minus move total and milestone of the ${layout} cart, unless they fail`, async (customer) => {
    const { backend, open, page, see, tap } = customer;
    async function step(button: RegExp, quantity: number, { total, milestone }: typeof below | typeof above) {
      // Not that of the gift.
      await page.getByRole('button', { name: button, disabled: false }).click();
      // The three may change in any order, so they are awaited together.
      await Promise.all([seeToPay(customer, total), see(milestone), see(String(quantity))]);
    }
    await open(brand);
    await openCartWith(customer, { [product.urlKey]: product.quantity });
    await see(below.milestone);
    // In ZV a unit costs ₹549: three make ₹1,647, which is ₹352 short of ₹1,999, and a fourth
    // makes ₹2,196, or ₹1,996 after the coupon. In RV one unit at ₹649 lacks ₹50 to ₹699, two make
    // ₹1,298, and ₹1,198 after theirs.
    await step(PLUS, product.quantity + 1, above);
    await step(MINUS, product.quantity, below);

    (await backend(brand)).faults.set({ path: CART, method: 'POST', kind: 'failing', times: 1 });
    // The old quantity is expected, as this press fails. Those values may still be standing from
    // before, so it is the message below that proves the failure was handled.
    await step(PLUS, product.quantity, below);
    await see('Something went wrong please try again!');

    // The fault was good for one request, so the same press now goes through.
    await step(PLUS, product.quantity + 1, above);
    await tap(coupon.button);
    await see(`'${coupon.code}' applied`);
    await seeToPay(customer, coupon.total);
  });
}

journey('a kit leaves the cart with one request', async (customer) => {
  const { open, page, see, tap } = customer;
  await open('ZV');
  await openCartWith(customer, { ZV1001: 1, ZV1006: 1 }, 'KIT2');
  await see('Your own kit');
  // Listening starts once the kit is in the cart, so the requests that put it there aren't
  // recorded.
  const changes: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/portal/cart/')) changes.push(request.postDataJSON());
  });
  await tap('Remove');
  await see(EMPTY);
  // One entry in the list means one request, which sets both products to zero together. Removing
  // them one by one would give two entries.
  deepEqual(changes, [{ cartItems: ['ZV1001', 'ZV1006'].map((sku) => ({ action: 'update', qty: 0, sku })) }]);
});

journey('the cart’s bill follows the wallet, and a slot is picked and cancelled', async (customer) => {
  const { logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await openCartWith(customer, { ZV1009: 1 });
  await tap('Use ₹250 of your wallet');
  await seeToPay(customer, '₹429');
  // The same tap takes the wallet back out: ₹679 less ₹250 is ₹429, and then ₹679 again.
  await tap('Use ₹250 of your wallet');
  await seeToPay(customer, '₹679');

  await tap('Book Now');
  // Slots are known by a text that starts like "9:00 AM -"; the last one is taken.
  const chip = page
    .getByRole('dialog')
    .getByText(/^\d+:\d+ [AP]M ?-/)
    .last();
  // Read before the click, because this text is what the cart must show afterwards.
  const slot = await chip.innerText();
  await chip.click();
  await tap('Save Changes');
  // While the dialog is open, its own chip would match the slot's text, so it has to be gone
  // first.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText(slot).waitFor();
  await tap('Cancel');
  await see('Book Now');
  // `count` doesn't wait, so the return of "Book Now" must be seen before it.
  equal(await page.getByText(slot).count(), 0);
});

journey('"Buy Now" with a slow back end never calls the cart empty', async ({ backend, open, page, see, tap }) => {
  await open('ZV', '/product/onion-hair-oil');
  await see('Buy Now');
  (await backend('ZV')).faults.set({ path: CART, method: 'POST', kind: 'slow', delay: 800 });
  // Watching begins before the tap: the text might show only during the 800 of delay, and a look
  // at the end would miss that.
  const wasCalledEmpty = await watchFor(page, EMPTY);
  await tap('Buy Now');
  await see('Place Order');
  equal(await wasCalledEmpty(), false);
});

journey('a cart that can’t be fetched offers another try', async ({ backend, goTo, open, see, tap }) => {
  const { faults } = await backend('ZV');
  // Without `times` the fault isn't limited to one request; it is `clear` that lets the refresh
  // succeed. The text for an empty cart then stands for a successful fetch.
  faults.set({ path: CART, kind: 'failing' });
  await open('ZV');
  await goTo('Cart');
  await see('Oops! Lost your way?');
  faults.clear();
  await tap('Refresh');
  await see(EMPTY);
});
