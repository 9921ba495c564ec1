import { equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { type Customer, journey } from '../../journey.ts';

const MESSAGES = '/app-messages';

const button = ({ page }: Customer, name: string) =>
  page.getByTestId('webView').contentFrame().getByRole('button', { name, exact: true });

/** By a link, whose parameters aren't decoded. */
const openWebPage = ({ open }: Customer, url: string, parameter: string) =>
  open('ZV', `/?isGeneric=true&targetRoute=WebPage&url=${url}&${parameter}`);

/**
 * The first journey appends these to a link as they are, the second parses them into route
 * parameters, such as { from: 'HABIT' }.
 */
const WAYS = ['from=HABIT', 'from=LUMO', 'forLumo=true'];

async function arrive({ open, logIn, page }: Customer): Promise<string> {
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  // An origin has no trailing slash, so a path like MESSAGES can be appended directly.
  return new URL(page.url()).origin;
}

journey('web pages: our own get the login, fill the cart and resize the sheet', async (customer) => {
  const { page, see } = customer;
  const site = await arrive(customer);
  for (const way of WAYS) {
    // With the cookies gone, the order in the frame can't be owed to one that the login or an
    // earlier round has left.
    await page.context().clearCookies();
    // Spelt out, the word would make this a link to an order, which has its own way.
    await openWebPage(customer, `${site}/order%64etails/ZV100245`, way);
    await page.getByTestId('webView').contentFrame().getByText('Ordered by Meera Nair').waitFor();
  }

  await openWebPage(customer, site + MESSAGES, 'from=LUMO');
  await button(customer, 'ADD_TO_CART').click();
  await see('Place Order');
  await see('Onion Shampoo');

  // Opened anew, since the button before has led away to the cart.
  await openWebPage(customer, site + MESSAGES, 'from=LUMO');
  await button(customer, 'OPEN_BOTTOM_SHEET').click();
  const sheet = page.locator('#web-component');
  // The sheet holds a web view of its own, so the search starts from the sheet and not from the
  // page.
  const resize = sheet.getByTestId('webView').contentFrame().getByRole('button', { name: 'DYNAMIC_HEIGHT' });
  await resize.waitFor();
  equal(await sheet.evaluate(({ clientHeight }) => clientHeight), 300);
  await resize.click();
  // The height follows the click with some delay, so it is polled until it is 540 instead of being
  // read once.
  await page.waitForFunction(() => document.getElementById('web-component')?.clientHeight === 540);
});

// Every journey fails in which a token leaves for another host than localhost.
journey('web pages: the same page on a foreign site gets no login, and is not listened to', async (customer) => {
  const { page } = customer;
  // Both hosts mean the same machine, but they make different origins, which is what turns the
  // page into a foreign one.
  const foreign = (await arrive(customer)).replace('localhost', '127.0.0.1') + MESSAGES;
  for (const way of WAYS) {
    await customer.open('ZV');
    await customer.goTo('WebPage', { url: foreign, ...Object.fromEntries(new URLSearchParams(way)) });
    await button(customer, 'ADD_TO_CART').waitFor();
    // A login handed over in the address would make it differ from `foreign`.
    equal(await page.getByTestId('webView').getAttribute('src'), foreign);
    // The app's window notes the latest message on its body. Without this the journey couldn't
    // tell a message that was ignored from one that hasn't arrived yet.
    await page.evaluate(() => {
      addEventListener('message', ({ data }) => (document.body.dataset.heard = String(data)));
    });
    await button(customer, 'ADD_TO_CART').click();
    await button(customer, 'OPEN_CART').click();
    await page.locator('body[data-heard*="OPEN_CART"]').waitFor({ state: 'attached' });
    // A page that had been listened to would have been dropped for the cart.
    await button(customer, 'RELOAD_HOMEPAGE').click();
  }
  await customer.goTo('Cart');
  await customer.see('Missing Cart Items?');
});
