import { equal } from 'node:assert/strict';

import type { Page, Route } from 'playwright-core';

import { MEERA, TARA } from '../../../backend/data/people.ts';
import { BRAND_CODES } from '../../../scripts/brand.ts';
import type { Customer } from '../../journey.ts';
import { journey } from '../../journey.ts';
import { logIn, logOut } from '../../login.ts';
import { letListsDraw, scrollTo } from '../../scrolling.ts';

for (const brand of BRAND_CODES) {
  journey(`${brand} has a home page for guests, and one for each customer`, async ({ open, page, see }) => {
    await open(brand);
    for (const text of ['Good to see you', 'Shop by category', 'Most loved']) await see(text);
    await logIn(page, MEERA);
    for (const text of ['Hi Meera', 'You are booked', 'Running low']) await see(text);
  });
}

/** Scrolls the page as a thumb does, until it moves no further. */
async function scroll(page: Page, step: number): Promise<void> {
  await page.mouse.move(180, 400);
  const readPlace = () =>
    page.evaluate(() => [...document.querySelectorAll('#root *')].map((box) => Math.round(box.scrollTop)).join());
  for (let before = '', place = await readPlace(); place !== before; place = await readPlace()) {
    before = place;
    await page.mouse.wheel(0, step);
    await letListsDraw(page, 3);
  }
}

journey(
  'a home page of spoilt widgets opens, scrolls to its end and back, and leaves the app usable',
  async ({ open, page, see, tap }) => {
    await open('ZV');
    await see('Good to see you');
    await logIn(page, TARA);
    await see('Hi Tara');
    await scroll(page, 500);
    await scrollTo(page, 'Stay in touch');
    await scroll(page, -500);
    await see('Hi Tara');
    await tap('Shop');
    await logOut(page);
    await tap('Home');
    await see('Good to see you');
  },
);

const CART = '/portal/cart/V2';

journey(
  'what a customer adds on the home page is in the cart, and still there after a reload',
  async ({ open, see, tap, page }) => {
    await open('ZV');
    await tap('Add To Cart');
    await page.getByLabel('Cart, 1').waitFor();
    await open('ZV');
    await see('Good to see you');
    await page.getByLabel('Cart, 1').waitFor();
  },
);

const isCartRequest = ({ pathname }: URL) => pathname === CART;

const TROUBLES: Record<string, { begin: (customer: Customer) => Promise<unknown>; message: string }> = {
  refuses: {
    begin: async ({ backend }) => (await backend('ZV')).faults.set({ path: CART, method: 'POST', kind: 'failing' }),
    message: 'Something went wrong please try again!',
  },
  'can’t be reached': {
    begin: ({ page }) => page.route(isCartRequest, (route) => route.abort()),
    message: 'We had no answer. Please look into your cart before you try again.',
  },
};

for (const [name, { begin, message }] of Object.entries(TROUBLES)) {
  journey(`a cart that ${name} says so, and its count stays true`, async (customer) => {
    const { backend, open, page, see, tap } = customer;
    /** Until then no card adds anything. */
    const endOfChange = () => page.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
    await open('ZV');
    await tap('Add To Cart');
    await page.getByLabel('Cart, 1').waitFor();
    await endOfChange();

    await begin(customer);
    await tap('Add To Cart');
    await see(message);
    await endOfChange();
    equal(await page.getByLabel('Cart, 1').count(), 1);

    (await backend('ZV')).faults.clear();
    await page.unroute(isCartRequest);
    await tap('Add To Cart');
    await page.getByLabel('Cart, 2').waitFor();
  });
}

journey('a slow cart counts what was added only once it is in', async ({ open, page, tap, see }) => {
  await open('ZV');
  await see('Most loved');
  const add = Promise.withResolvers<Route>();
  await page.route(isCartRequest, (route) =>
    route.request().method() === 'POST' ? add.resolve(route) : route.continue(),
  );
  await tap('Add To Cart');
  const held = await add.promise;
  await letListsDraw(page, 3);
  equal(await page.getByLabel('Cart', { exact: true }).count(), 1);
  await held.continue();
  await page.getByLabel('Cart, 1').waitFor();
});
