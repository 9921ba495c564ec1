/*
 * Tests Ravelle's shop for filtering within the app, recovery from a failed load, and drawing its
 * product cards piece by piece. The first journey records requests from the moment the shop has
 * loaded and expects none until its end. The other two look at the cards: how many exist before
 * and after scrolling, and whether some are on screen after a long way down and up again.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { range } from 'es-toolkit';

import { journey } from '../../journey.ts';
import { letListsDraw, scrollTo } from '../../scrolling.ts';

journey('Ravelle’s shop is narrowed by filters and subcategories, without a request', async (customer) => {
  const { open, page, see, tap } = customer;
  const cards = page.getByTestId('gridProductCard');
  const isGone = (name: string) => cards.filter({ hasText: name }).waitFor({ state: 'detached' });
  await open('RV');
  await see('Good to see you');
  // The recording below may start only when this answer is in, or the shop's own loading would
  // count as a request made by filtering.
  await Promise.all([page.waitForResponse(/pdp-config/), tap('Shop')]);
  const requests: string[] = [];
  page.on('request', (request) => {
    // The balance is asked for by the clock, some seconds after the launch.
    if (/\/portal\/(?!wallet\/)/.test(request.url())) requests.push(request.url());
  });

  await tap('Options of Category');
  await page.getByRole('checkbox', { name: 'PCOS' }).click();
  await page.getByRole('checkbox', { name: 'Hair' }).click();
  await tap('Apply Filter');
  await page.getByLabel('Category, 2 chosen').waitFor();
  await tap('Price');
  await tap('₹300 to ₹599');
  await tap('Apply Filter');
  await isGone('Peptide Hair Serum');
  await cards.filter({ hasText: 'Hibiscus Shampoo' }).waitFor();

  // Together with the filters already set, this choice leaves nothing. Taking it off must bring
  // products back without undoing the others.
  await tap('Kits');
  await see('No products found');
  await tap('Remove Kits');
  await page.getByText('No products found').waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: 'Hair', exact: true }).click();
  await page.getByRole('tab', { name: 'Dandruff' }).click();
  await cards.filter({ hasText: 'Neem Scalp Shampoo' }).waitFor();
  await isGone('Hibiscus Shampoo');
  await page.getByRole('tab', { name: 'View All' }).click();
  // Going back to all subcategories must not drop the price filter.
  await page.getByLabel('Price, 1 chosen').waitFor();
  // Every step above worked on products that the app already had.
  deepEqual(requests, []);
});

journey(
  'Ravelle’s shop says that it can’t be loaded, and draws its products as they are scrolled to',
  async (customer) => {
    const { backend, open, page, see, tap } = customer;
    const { faults } = await backend('RV');
    faults.set({ path: '/portal/page/ruro/shop', kind: 'failing' });
    await open('RV');
    await tap('Shop');
    await see('Sorry, Something went wrong!');
    faults.clear();
    await tap('Try again');

    const cards = page.getByTestId('gridProductCard');
    await cards.nth(9).waitFor();
    equal((await cards.count()) <= 20, true, 'All products are drawn at once');
    // Counting starts at 0: scrolling to the 10th card must bring the 20th, and scrolling to the
    // 20th must bring the 30th.
    for (const last of [9, 19]) {
      await cards.nth(last).scrollIntoViewIfNeeded();
      await cards.nth(last + 10).waitFor();
    }
  },
);

journey('Ravelle’s shop shows its products however far it is scrolled, and on the way back', async (customer) => {
  const { open, page, tap } = customer;
  // The real answer is fetched and changed, so all but the products of one widget stays as the
  // backend sends it. This must be in place before the shop is opened.
  await page.route(/\/page\/ruro\/shop/, async (route) => {
    const response = await route.fetch();
    const page = await response.json();
    const { widgetData } = page.data.categories[0].widgets.at(-1);
    const [sample] = widgetData.products;
    // The end of range isn't included, so the names run from "No. 1" to "No. 100". Each copy gets
    // a SKU of its own to be told apart by.
    widgetData.products = range(1, 101).map((number) => ({ ...sample, sku: `copy-${number}`, name: `No. ${number}` }));
    await route.fulfill({ response, json: page });
  });
  await open('RV');
  await tap('Shop');
  const cards = page.getByTestId('gridProductCard');
  await cards.first().waitFor();
  await scrollTo(page, 'No. 100');
  await page.mouse.wheel(0, -3000);
  await letListsDraw(page, 10);
  // Counts cards that reach into the band from 200 to 700 pixels. One from 650 to 900 counts, one
  // that starts at 750 doesn't; cards drawn beyond the screen thus can't hide a blank one.
  const inView = await cards.evaluateAll((all) =>
    all.filter((it) => {
      const { top, bottom } = it.getBoundingClientRect();
      return bottom > 200 && top < 700;
    }),
  );
  ok(inView.length > 0, 'The shop is blank.');
});
