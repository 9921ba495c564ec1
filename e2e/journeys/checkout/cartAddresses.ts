/*
 * Follows addresses through the cart, the payment page and the profile, where they are entered,
 * picked, edited, deleted or taken over from the partner. `openFilledCart` logs in, adds a product
 * and returns only when the address book has been answered. `reachPaymentOnce` goes on to the
 * payment page, reads the address on its card, steps back to the cart and checks that the page was
 * opened once. The cart must then name the same address.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { KNOWN_TO_PARTNER } from '../../../backend/data/addresses.ts';
import type { Brand } from '../../../backend/data/brands.ts';
import { MEERA } from '../../../backend/data/people.ts';
import { field, fill, shown } from '../../fields.ts';
import { type Customer, journey, type LoginForm } from '../../journey.ts';
import { leaveCartForPayment } from '../../paying.ts';
import { watchBodies } from '../../requests.ts';

const ARJUN = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao' };
/**
 * With this number the last two journeys start with addresses from the partner, none of which is
 * typed in.
 */
const KABIR = { phoneNumber: KNOWN_TO_PARTNER, firstName: 'Kabir', lastName: 'Shah' };
const PAYMENT_PAGE = '/portal/checkout/payment-page';

async function openFilledCart({ logIn, open, page, see }: Customer, brand: Brand, who: string | LoginForm) {
  // The login needs an open app, and the link has to follow it, so that the address book fetched
  // with it is that of this customer.
  await open(brand);
  await logIn(who);
  // Where "Place Order" leads depends on the address book.
  await Promise.all([
    page.waitForResponse(/address\/V2\?/),
    page.waitForResponse(/address\/ruro\/states/),
    open(brand, `/?add-to-cart=${brand}1001&quantity=1`),
  ]);
  await see('Place Order');
}

/** One step back from the payment page is the cart: neither the form nor a second payment page lies between. */
async function reachPaymentOnce({ page, see, tap }: Customer, button: string, card: string): Promise<void> {
  // Recording starts before the press. The list keeps growing while the page is used, and is
  // counted only when the cart shows again, so the way back is covered too.
  const openings = watchBodies(page, PAYMENT_PAGE);
  await tap(button);
  // Seeing the card makes sure that the payment page was reached before "Back" leaves it.
  await see(card);
  await tap('Back');
  await see('Place Order');
  equal(openings.length, 1);
}

journey('a first address leads from the cart to the payment, and the strip names it afterwards', async (customer) => {
  const { see, tap } = customer;
  await openFilledCart(customer, 'ZV', ARJUN);
  await tap('Place Order');
  await see('Add New Address');
  await fill(customer, { Name: 'Arjun Rao', Address: '12 MG Road', Pincode: '411001', Email: 'arjun@example.com' });
  await see('Delivery to Pune in 2 to 4 days');
  // City and state were not typed but follow from the pincode, whose delivery text is awaited
  // before the fields are read once.
  deepEqual(
    [await field(customer, 'City').inputValue(), await field(customer, 'State').inputValue()],
    ['Pune', 'Maharashtra'],
  );
  await reachPaymentOnce(customer, 'Save & Proceed', 'Deliver to Arjun, 411001');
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

    // Set up after the picking, so the list speaks for the edits alone.
    const changes: string[] = [];
    page.on('request', (request) => {
      if (request.method() !== 'GET' && request.url().includes('/address/')) changes.push(request.url());
    });
    // The first address is edited while another one, Thekkedath House, is selected. The loop's
    // third value depends on that.
    const editFirst = async () => {
      await tap(opener);
      await shown(customer, 'editAddressButton').first().click();
      await fill(customer, { Name: 'Mira Menon', Address: '9 Canal Road' });
    };
    await editFirst();
    await tap('Cancel');
    await see(/^Deliver to .*682036$/);
    // Checked when the cart shows its address again, so a request sent by "Cancel" itself would be
    // in the list.
    deepEqual(changes, []);

    await editFirst();
    await tap('Save');
    // ZV keeps the picked address, 682036, while RV goes over to the edited one, 560102.
    await see(new RegExp(`^Deliver to .*${pincodeAfterEdit}$`));
    await tap(opener);
    await see('Mira Menon');
    // The form was opened with the old values: town and pincode, which weren't touched, must still
    // be there.
    await see('9 Canal Road, Bengaluru, 560102');
  });
}

journey('an address that is moved on the payment page is judged anew for cash on delivery', async (customer) => {
  const { page, see, tap } = customer;
  await openFilledCart(customer, 'ZV', MEERA.phoneNumber);
  await leaveCartForPayment(customer);
  // Waiting for the method keeps the first loading of the page apart from the request that is
  // awaited after the save.
  await page.getByTestId('method-CASH_ON_DELIVERY').waitFor();
  await tap('Change the delivery address');
  await shown(customer, 'editAddressButton').first().click();
  await fill(customer, { Pincode: '411001' });
  // The lookup of the new pincode has to be through before the address is saved.
  await see('Delivery to Pune in 2 to 4 days');
  // The card below would show the new pincode even if eligibility weren't asked for again, so that
  // request is awaited by itself, starting with the tap.
  await Promise.all([page.waitForRequest(/cod-eligibility/), tap('Save')]);
  await see('Deliver to Meera, 411001');
});

journey('an address is edited and deleted in the profile', async (customer) => {
  const { goTo, logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('MyProfileAddress');
  // The last address is both edited and deleted. Its new name marks it, so that its disappearance
  // can be told from that of another.
  await shown(customer, 'editAddressButton').last().click();
  await fill(customer, { Name: 'Mira Menon' });
  await tap('Save');
  await see('Mira Menon');
  await shown(customer, 'deleteAddressButton').last().click();
  // The button at the address only asks; this second press confirms.
  await page.getByTestId('Delete').click();
  await page.getByText('Mira Menon').waitFor({ state: 'detached' });
  // The other address must survive the deletion.
  await see(/^Flat 402/);
});

journey('the partner’s address with an e-mail leads to the payment', async (customer) => {
  const { see, tap } = customer;
  await openFilledCart(customer, 'ZV', KABIR);
  await tap('Place Order');
  // The address in Mumbai is chosen without a tap and has its e-mail, so "Proceed" leads to the
  // payment without the form.
  await see('Delivery to Mumbai in 2 to 4 days');
  await reachPaymentOnce(customer, 'Proceed', 'Deliver to Kabir, 400050');
  await see(/Deliver to :\s+400050/);
});

journey('the partner’s address without an e-mail leads to the form, which asks for one', async (customer) => {
  const { page, see, tap } = customer;
  await openFilledCart(customer, 'ZV', KABIR);
  await tap('Place Order');
  await page.getByRole('radio', { name: /Shanti Kunj/ }).click();
  await see('Delivery to Ahmedabad in 2 to 4 days');
  // The same button leads to the form here, because the address picked above lacks an e-mail.
  await tap('Proceed');
  equal(await field(customer, 'Address').inputValue(), 'B-12 Shanti Kunj, Satellite Road');
  // Narrowed to the visible button, since `isDisabled` fails on several matches. It must stay
  // disabled until the e-mail is filled in.
  ok(await page.getByTestId('placeOrderCta').filter({ visible: true }).isDisabled());
  await fill(customer, { Email: 'kabir@example.com' });
  await reachPaymentOnce(customer, 'Save & Proceed', 'Deliver to Kabir, 380015');
  // The strip names the address picked by hand, 380015, and not the one in Mumbai that was chosen
  // at first.
  await see(/Deliver to :\s+380015/);
});
