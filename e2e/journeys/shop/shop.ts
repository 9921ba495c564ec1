/*
 * Exercises the shop with tabs and the search: filters, a late answer, a failed load, a sold-out
 * product and the way back. The race between two answers is staged with holdAnswer, which stops
 * one request in the browser while later ones go through. Its caller makes the later choice, sees
 * the result, and then lets the old answer in to show that it changes nothing.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { noop } from 'es-toolkit';
import type { Page } from 'playwright-core';

import { MEERA } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { passLogin } from '../../login.ts';

const SHOP_PAGE = '/portal/page/v3/shop-page';
const THANKS = 'Thank you for your request. We will notify you as soon as the product is back in stock';

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/** Keeps the next answer of the shop back, until the function that it gives is called. */
async function holdAnswer(page: Page): Promise<() => Promise<void>> {
  // Only a placeholder: the promise below runs its function at once, which puts the real resolve
  // here before anyone can call it.
  let release = noop;
  const released = new Promise<void>((resolve) => (release = resolve));
  const isShopPage = ({ pathname }: URL) => pathname === SHOP_PAGE;
  // Listening starts before the function returns, so the caller's next tap can't send the request
  // unnoticed.
  const asked = page.waitForRequest((request) => isShopPage(new URL(request.url())));
  // A journey that has failed meanwhile mustn't take the runner along.
  asked.catch(noop);
  // Just the first matching request waits. Were the next one held too, its answer couldn't
  // overtake.
  await page.route(isShopPage, (route) => released.then(() => route.continue()), { times: 1 });
  return async () => {
    release();
    // Letting the request go isn't enough: the caller may look at the screen only when the late
    // answer has come in completely. A request that failed has no response, hence the question
    // mark.
    await (await (await asked).response())?.finished();
  };
}

journey(
  'a category tile opens the shop, where the last choice wins over a late answer',
  async ({ open, page, see, tap }) => {
    await open('ZV');
    await page.getByTestId('hairCard').click();
    await see('Hair products');
    await tap('Clear concern');
    await see('Everything we make');

    // Set up after the shop has loaded, so it catches the first request that the taps below bring
    // about.
    const release = await holdAnswer(page);
    await tap('Hair');
    await tap('Concern');
    await tap('Dandruff');
    await tap('Apply');
    await see('Ketoconazole Anti-Dandruff Shampoo');
    await release();

    await page.getByLabel('Concern, 1').waitFor();
    await page.getByRole('button', { name: 'Add to Cart' }).last().click();
    await page.getByRole('button', { name: 'Cart, 1' }).last().waitFor();
    // Read after the late answer and an add to the cart. Any other product in the list would mean
    // that the older choice had won.
    deepEqual(await shown(page, 'productName').allTextContents(), ['Ketoconazole Anti-Dandruff Shampoo']);

    await tap('Type');
    await tap('On prescription');
    await tap('Apply');
    await see('No products found');
  },
);

journey('a guest who wants a sold-out product of the shop logs in and is thanked once', async (customer) => {
  const { goTo, open, page, see, tap } = customer;
  await open('ZV');
  await goTo('Shop', { category: 'nutrition', subCategory: 'digestion' });
  await see('Nutrition products');
  await tap('Notify Me');
  await passLogin(customer, MEERA.phoneNumber);
  await see(THANKS);
  // Seeing the text shows that it came at all; the count shows that it didn't come twice.
  equal(await page.getByText(THANKS).count(), 1);
});

journey('the shop with tabs says that it failed, and "Try again" brings it', async ({ backend, open, see, tap }) => {
  // The fault is used up by the first load, so "Try again" succeeds without a call to clear().
  (await backend('ZV')).faults.set({ path: SHOP_PAGE, kind: 'failing', times: 1 });
  await open('ZV', '/shop');
  await see('Sorry, Something went wrong!');
  await tap('Try again');
  await see('Everything we make');
});

journey(
  'a customer searches by a chip and by a word, adds a hit, and finds the way back',
  async ({ open, page, see, tap }) => {
    const field = page.getByRole('searchbox');
    await open('ZV');
    await tap('Search');
    await shown(page, 'trendingOptions').getByText('Hair fall').click();
    await see('Search Results');
    await see('Caffeine Conditioner');
    equal(await field.inputValue(), 'Hair fall');

    await field.fill('KETO');
    // The hit of the former search has to go first, or the tap on "Add to Cart" could land on it.
    // The new word is in capitals to show that case doesn't matter.
    await page.getByText('Caffeine Conditioner').filter({ visible: true }).waitFor({ state: 'hidden' });
    await see('Ketoconazole Anti-Dandruff Shampoo');
    await tap('Add to Cart');
    await shown(page, 'cartCount').getByText('1').waitFor();

    await field.fill('xylophone');
    await see('We found nothing for that');
    // The first step back empties the search and stays on its screen; only the second one leaves
    // it.
    await tap('Back');
    await see('Trending');
    equal(await field.inputValue(), '');
    await tap('Back');
    await see('Good to see you');
  },
);
