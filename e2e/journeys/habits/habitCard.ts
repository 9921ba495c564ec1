import { equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { productWithHabitCard } from '../../../backend/data/product-page/habits.ts';
import { PRODUCTS } from '../../../backend/data/products.ts';
import { journey } from '../../journey.ts';
import { pressTwice } from '../../paying.ts';
import { scrollTo } from '../../scrolling.ts';

const FAILURE = 'Something went wrong. Please try again later.';
const ADD = 'Add to my routine';

journey(
  'habit card: its cards fail and then succeed, a task makes way, and it opens the habit home',
  async (customer) => {
    const { backend, logIn, open, page, see, tap } = customer;
    const card = page.getByTestId('habitHomeCard');
    const button = (name: string) => card.getByRole('button', { name, exact: true }).first();
    // Yulani has no tab for the habit home.
    await open('YL');
    await logIn(MEERA.phoneNumber);
    await see('Hi Meera');
    await scrollTo(page, 'Your programme');
    const { faults } = await backend('YL');

    faults.set({ path: '/portal/growth/log-day', method: 'POST', kind: 'failing', times: 1 });
    await tap('Yes, log it');
    await see(FAILURE);
    await tap('Got it');
    await page.getByText(FAILURE).waitFor({ state: 'detached' });
    await pressTwice(button('Yes, log it'));
    await button('Logged').waitFor();

    faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'failing' });
    await button(ADD).click();
    await see('Something went wrong please try again!');
    await button(ADD).getByText(ADD).waitFor();
    equal(await button('Added').count(), 0);
    faults.clear();
    await pressTwice(button(ADD));
    await button('Added').waitFor();
    await page.getByLabel('Cart, 1').waitFor();

    await tap('I did it');
    await card.getByText('5 tasks pending').waitFor();
    // Only the card in front takes a press.
    await button('Answer').click({ trial: true });

    await tap('Open my tracker');
    await see('Your tasks today');
  },
);

journey("a product's page: an expert's card opens the booking sheet, and the habit card works", async (customer) => {
  const { goTo, logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await see('Hi Meera');
  await goTo('ProductPage', { urlKey: productWithHabitCard('ZV').urlKey });
  await see(productWithHabitCard('ZV').title);
  await scrollTo(page, 'Your points');
  await tap(ADD);
  await see('Added');
  await tap('Open my tracker');
  await see('Your tasks today');

  await goTo('ProductPage', { urlKey: PRODUCTS.ZV.find(({ isRx }) => isRx)!.urlKey });
  await scrollTo(page, 'Consult Now');
  await tap('Consult Now');
  await see('Book Free Consult');
});
