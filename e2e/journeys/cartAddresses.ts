/*
 * Follows a delivery address from the cart towards the payment: typed in for the first time,
 * picked and edited in the cart, or known from the partner with and without an e-mail.
 * `openFilledCart` starts the journeys with a login and one product. `reachInterstitialOnce` ends
 * those that go on to the payment: it lets the payment page fail, steps back and counts how often
 * it was asked for. The cart must then name the address that was used.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { KNOWN_TO_PARTNER } from '../../backend/data/addresses.ts';
import type { Brand } from '../../backend/data/brands.ts';
import { MEERA } from '../../backend/data/people.ts';
import { type Customer, journey } from '../journey.ts';
import type { LoginForm } from '../login.ts';

const ARJUN = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao' };
/**
 * Logging in with this number brings the addresses that the last two journeys find without typing
 * them.
 */
const KABIR = { phoneNumber: KNOWN_TO_PARTNER, firstName: 'Kabir', lastName: 'Shah' };
const PAYMENT_PAGE = '/portal/checkout/payment-page';

/**
 * `exact` keeps a label such as "Name" from matching a longer one that contains it.
 */
const field = ({ page }: Customer, name: string) => page.getByRole('textbox', { name, exact: true });

async function fill(customer: Customer, texts: Record<string, string>): Promise<void> {
  // Playwright's `fill` replaces what a field holds, so the same helper serves empty forms and
  // edits.
  for (const [name, text] of Object.entries(texts)) await field(customer, name).fill(text);
}

async function openFilledCart({ logIn, open, see }: Customer, brand: Brand, who: string | LoginForm) {
  // The order matters: the link comes after the login, so the product is added for the customer
  // who is logged in. For ZV it adds ZV1001.
  await open(brand);
  await logIn(who);
  await open(brand, `/?add-to-cart=${brand}1001&quantity=1`);
  await see('Place Order');
}

/** Without its page the way to the payment stops at the interstitial, where each opening can be counted and left. */
async function reachInterstitialOnce({ backend, page, see, tap }: Customer, button: string): Promise<void> {
  // Set before the button is pressed, so the very first opening fails; without `times` the fault
  // isn't limited to that one.
  (await backend('ZV')).faults.set({ path: PAYMENT_PAGE, kind: 'failing' });
  let openings = 0;
  // `Number` turns a match into 1 and any other request into 0. An address that goes on after the
  // path, say with a query, isn't counted.
  page.on('request', (request) => (openings += Number(request.url().endsWith(PAYMENT_PAGE))));
  await tap(button);
  await see('Oops! Lost your way?');
  await tap('Back');
  await see('Place Order');
  // Compared only when the cart is back, so a second opening on the way there or back would show
  // as 2.
  equal(openings, 1);
}

journey('a first address leads from the cart to the payment, and the strip names it afterwards', async (customer) => {
  const { see, tap } = customer;
  await openFilledCart(customer, 'ZV', ARJUN);
  await tap('Place Order');
  await see('Add New Address');
  await fill(customer, { Name: 'Arjun Rao', Address: '12 MG Road', Pincode: '411001', Email: 'arjun@example.com' });
  await see('Delivery to Pune in 2 to 4 days');
  // Neither field was filled in: both values come from the pincode. The delivery text is awaited
  // first because `inputValue` reads just once.
  deepEqual(
    [await field(customer, 'City').inputValue(), await field(customer, 'State').inputValue()],
    ['Pune', 'Maharashtra'],
  );
  await reachInterstitialOnce(customer, 'Save & Proceed');
  await see(/Deliver to :\s+411001/);
  await see(/12 MG Road, Pune, Maharashtra/);
});

// Zorvan's cart has the strip, Ravelle's the card, which also selects an address that was edited.
for (const [brand, opener, pincodeAfterEdit] of [
  ['ZV', /^Deliver to :/, '682036'],
  ['RV', 'Change the delivery address', '560102'],
] as const) {
  journey(`${brand}: an address is picked in the cart, and changed only by Save`, async (customer) => {
    const { page, see, tap } = customer;
    await openFilledCart(customer, brand, MEERA.phoneNumber);
    await see('Delivery to Bengaluru in 2 to 4 days');
    await tap(opener);
    await page.getByRole('radio', { name: /Thekkedath House/ }).click();
    await see(/^Deliver to .*682036$/);
    await see('Delivery to Kochi in 2 to 4 days');

    // Recording starts after the address has been picked, so requests made by the picking don't
    // count as changes.
    const changes: string[] = [];
    page.on('request', (request) => {
      if (request.method() !== 'GET' && request.url().includes('/address/')) changes.push(request.url());
    });
    // The address edited here is Flat 402, while Thekkedath House is the selected one. That
    // difference is what tells the two brands apart after Save.
    const editFirst = async () => {
      await tap(opener);
      await tap(/^Edit Flat 402/);
      await fill(customer, { Name: 'Mira Menon', Address: '9 Canal Road' });
    };
    await editFirst();
    await tap('Cancel');
    await see(/^Deliver to .*682036$/);
    deepEqual(changes, []);

    await editFirst();
    await tap('Save');
    // In ZV the selection stays on 682036, though another address was edited; in RV it moves to
    // the edited one, 560102.
    await see(new RegExp(`^Deliver to .*${pincodeAfterEdit}$`));
    await tap(opener);
    await see('Mira Menon');
    // Only name and street were typed over; town and pincode have to survive the edit.
    await see('9 Canal Road, Bengaluru, 560102');
  });
}

journey('the partner’s address with an e-mail leads to the payment', async (customer) => {
  const { see, tap } = customer;
  await openFilledCart(customer, 'ZV', KABIR);
  await tap('Place Order');
  // Nothing is picked here: the address in Mumbai is already chosen, and having an e-mail it needs
  // no form.
  await see('Delivery to Mumbai in 2 to 4 days');
  await reachInterstitialOnce(customer, 'Proceed');
  await see(/Deliver to :\s+400050/);
});

journey('the partner’s address without an e-mail leads to the form, which asks for one', async (customer) => {
  const { page, see, tap } = customer;
  await openFilledCart(customer, 'ZV', KABIR);
  await tap('Place Order');
  await page.getByRole('radio', { name: /Shanti Kunj/ }).click();
  await see('Delivery to Ahmedabad in 2 to 4 days');
  await tap('Proceed');
  // The form opens with the partner's address filled in, so that the e-mail is all that the
  // customer adds.
  equal(await field(customer, 'Address').inputValue(), 'B-12 Shanti Kunj, Satellite Road');
  // The filter leaves out buttons with this test id that aren't visible, as `isDisabled` accepts a
  // single match only.
  ok(await page.getByTestId('placeOrderCta').filter({ visible: true }).isDisabled());
  await fill(customer, { Email: 'kabir@example.com' });
  await reachInterstitialOnce(customer, 'Save & Proceed');
  await see(/Deliver to :\s+380015/);
});
