/*
 * Fills a kit one product at a time up to its limit, checking the cart button, the discount and
 * the selected size on the way, and retries a kit page that failed to load.
 */
import { equal } from 'node:assert/strict';

import { journey } from '../../journey.ts';

journey('a kit is put together, as far as its largest size', async ({ open, page, see, tap }) => {
  const add = () => page.getByRole('button', { name: 'Add to Kit' }).first().click();
  const goToCart = page.getByRole('button', { name: 'Go to Cart' });
  await open('ZV');
  await see('Good to see you');
  await tap('Build your own kit');

  await add();
  await see(/^1 product /);
  // One product isn't a kit yet; the second one opens the way to the cart. The count is awaited
  // first because isEnabled() answers at once.
  equal(await goToCart.isEnabled(), false);
  await add();
  await see('You get 10% off your kit');
  equal(await goToCart.isEnabled(), true);

  await add();
  await page.getByRole('tab', { name: 'Kit of 3', selected: true }).waitFor();
  await see('You get 15% off your kit');

  // The fourth add is refused, so the count below must still be three.
  await add();
  await see('A kit holds up to 3 products. Remove one to add another.');
  await see(/^3 products /);
});

journey(
  'a kit page that can’t be loaded says so, and comes at another try',
  async ({ backend, goTo, open, see, tap }) => {
    const { faults } = await backend('ZV');
    faults.set({ path: '/portal/page/byob', kind: 'failing' });
    await open('ZV');
    await goTo('BuildYourOwnKit');
    await see('Sorry, Something went wrong!');
    faults.clear();
    await tap('Try again');
    await see('Kit of 2');
  },
);
