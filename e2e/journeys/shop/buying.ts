/*
 * Drives the product page in a browser as a shopper would: adding to the cart, choosing a size or
 * a pack, asking for a sold-out product, and meeting a cart or page that fails. Journeys that
 * count purchases start watchAdds before the page opens and press twice through tapTwice. They
 * compare the SKUs only after the screen has shown that the add is done, because the list fills
 * while requests go out. Failures come from faults set in the backend or from requests cut off in
 * the browser.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import type { Customer } from '../../journey.ts';
import { journey } from '../../journey.ts';
import { passLogin } from '../../login.ts';
import { pressTwice } from '../../paying.ts';

const CART = '/portal/cart/V2';

/** The SKUs that the app asks the cart to add, from now on. */
function watchAdds({ page }: Customer): string[] {
  // Returned while still empty and filled by the listener, so callers keep this array and read it
  // at the end.
  const skus: string[] = [];
  page.on('request', (request) => {
    if (request.method() !== 'POST' || new URL(request.url()).pathname !== CART) return;
    // One entry per cart item, not per request. An add that is sent twice therefore shows up as
    // the same SKU twice.
    skus.push(...request.postDataJSON().cartItems.map(({ sku }: { sku: string }) => sku));
  });
  return skus;
}

/**
 * The exact match covers the whole name and its case, so "Add to Cart" doesn't hit a button called
 * "Add To Cart".
 */
const tapTwice = ({ page }: Customer, name: string) => pressTwice(page.getByRole('button', { name, exact: true }));

journey('a double tap adds a product once, and what goes with it can be added and previewed', async (customer) => {
  const { open, page, see, tap } = customer;
  const adds = watchAdds(customer);
  await open('ZV', '/product/onion-hair-oil');
  await tapTwice(customer, 'Add to Cart');
  const sheet = page.getByTestId('suggestionSheet');
  await sheet.getByText('Added to cart').waitFor();
  await page.getByLabel('Cart, 1').waitFor();

  await sheet.getByText('Add To Cart', { exact: true }).first().click();
  await see('Added');
  // Two presses and one click make two entries. Had both presses got through, the first SKU would
  // stand here twice.
  deepEqual(adds, ['ZV1006', 'ZV1009']);

  await sheet.getByText('Minoxidil 5% Scalp Solution').click();
  const preview = page.getByTestId('productPreview');
  await preview.getByText('Minoxidil 5% Scalp Solution').first().waitFor();
  await page.getByLabel('Close', { exact: true }).last().click();
  await preview.waitFor({ state: 'detached' });
  await see('Added');

  await tap('Go to Cart');
  await sheet.waitFor({ state: 'detached' });
  await see('Place Order');
  await see('Onion Hair Oil');
});

journey('a cart that refuses or is down says so, as does a product page that fails', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  const { faults } = await backend('ZV');
  await open('ZV', '/product/onion-hair-oil');
  async function addInVain(message: string) {
    // The wait for the suggestions starts together with the tap, or a quick answer could pass
    // unnoticed. It also makes the count below meaningful: count() doesn't wait, so it has to come
    // after the answers.
    await Promise.all([page.waitForResponse(/product\/suggestions/), tap('Add to Cart').then(() => see(message))]);
    await page.getByTestId('addToCartCta').waitFor();
    equal(await page.getByText('Added to cart').count(), 0);
  }
  faults.set({ path: CART, method: 'POST', kind: 'failing' });
  await addInVain('Something went wrong please try again!');
  // An aborted request gets no answer at all, which the app words differently from an error
  // answer. Other methods fall through, so the cart can still be read.
  await page.route(`**${CART}`, (route) => (route.request().method() === 'POST' ? route.abort() : route.fallback()));
  await addInVain('We had no answer. Please look into your cart before you try again.');

  faults.set({ path: '/portal/page/ruro/v2/product/*', kind: 'failing' });
  await open('ZV', '/product/onion-shampoo');
  await see('Something went wrong. Please try again later.');
});

journey('another size changes name and price, and "Buy Now" buys the chosen pack once', async (customer) => {
  const { open, page, see, tap } = customer;
  const adds = watchAdds(customer);
  await open('ZV', '/product/onion-shampoo');
  await tap('400 ml');
  await see('Onion Shampoo, 400 ml');
  await see(/599/);

  await tap('Buy Now');
  const packs = page.getByRole('radiogroup').last().getByRole('radio');
  await see('Choose your pack');
  // The pack sheet must be seen first, since count() reads the page as it is at that moment.
  equal(await packs.count(), 2);
  await packs.filter({ hasText: '200 ml' }).click();
  await tapTwice(customer, 'Continue');
  await see('Place Order');
  await see('Onion Shampoo');
  // The page stood at 400 ml, but the pack picked in the sheet decides what is bought, and the two
  // presses on "Continue" send it once.
  deepEqual(adds, ['ZV1001']);
});

journey('a guest who wants a sold-out product logs in and is thanked; a discontinued one says so', async (customer) => {
  const { goTo, open, page, see, tap } = customer;
  await open('ZV', '/product/probiotic-capsules');
  await tap('Notify Me');
  await passLogin(customer, MEERA.phoneNumber);
  await see(/^Thank you for your request/);
  await see('Probiotic Capsules');
  // The page of the first product stays below that of the second.
  const deliveryStrip = page.getByTestId('checkPincodeIcon').filter({ visible: true });
  await deliveryStrip.waitFor();

  await goTo('ProductPage', { urlKey: 'pocket-hand-gel' });
  await see('This product has been discontinued');
  // Only visible strips count, so the one on the covered page of the first product doesn't spoil
  // the zero.
  equal(await deliveryStrip.count(), 0);
  await tap('More in Hygiene');
  await page.getByTestId('buyBar').filter({ visible: true }).waitFor({ state: 'detached' });
});
