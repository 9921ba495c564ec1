/*
 * Plays what customers do with their orders: tracking, opening a link, cancelling with a refund,
 * and ordering again. Each journey drives the app through the page, while the back end beside it
 * is told to ship an order or to fail, so that the checks cover how the app catches up. The order
 * cards belong to the app itself, the order's own page sits in a frame.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { type Customer, journey } from '../../journey.ts';
import { passLogin } from '../../login.ts';
import { chooseMethod, openPaymentPage, pressTwice, seeThanked } from '../../paying.ts';
import { watchBodies } from '../../requests.ts';

const CONFIRMED = 'ZV100251';
const CANCEL = '/portal/order/v2/cancelOrder';

const onCard = ({ page }: Customer, orderId: string, text: string) =>
  page.getByTestId(`order-${orderId}`).getByText(text, { exact: true });
/**
 * The page is a document of its own inside a frame, which a search of the outer page wouldn't
 * enter. Part of a text is enough here, unlike on a card.
 */
const onWebPage = ({ page }: Customer, text: string) => page.getByTestId('webView').contentFrame().getByText(text);

async function arrive({ open, logIn }: Customer): Promise<void> {
  await open('ZV');
  await logIn(MEERA.phoneNumber);
}

journey('orders: one is tracked on its page, and has shipped when the customer comes back', async (customer) => {
  const { backend, goTo, tap } = customer;
  await arrive(customer);
  await goTo('MyProfileOrder');
  await onCard(customer, CONFIRMED, 'Track order').click();
  await onWebPage(customer, 'Ordered by Meera Nair').waitFor();
  // The order changes while its page is open, so the list that was loaded before can't know of it
  // yet.
  (await backend('ZV')).shipOrder(CONFIRMED);
  await tap('Back');
  await onCard(customer, CONFIRMED, 'Shipped').waitFor();
});

journey('orders: a guest who opens a link to one logs in and lands on its page', async (customer) => {
  const { open, page, see, tap } = customer;
  await open('ZV', '/orderdetails/ZV100245');
  await passLogin(customer, MEERA.phoneNumber);
  await onWebPage(customer, 'Order #ZV100245').waitFor();

  await onWebPage(customer, 'Cancellations and refunds').click();
  await onWebPage(customer, 'Terms of Service').waitFor();
  // Back waits for the newest frame to finish loading, so that the step back doesn't meet a load
  // that is still under way.
  await page.frames().at(-1)!.waitForLoadState();
  await tap('Back');
  await onWebPage(customer, 'Ordered by Meera Nair').waitFor();
  await tap('Back');
  await see('Hi Meera');
});

journey(
  'orders: one is cancelled with a refund to the wallet, after a failing list and a refusal',
  async (customer) => {
    const { backend, goTo, page, see, tap } = customer;
    const { faults } = await backend('ZV');
    // Watching starts before the first request, so that the refused cancellation is recorded too.
    const sent = watchBodies(page, CANCEL);
    await arrive(customer);
    // It fails once only, which leaves "Try again" to succeed.
    faults.set({ path: '/portal/order', kind: 'failing', times: 1 });
    await goTo('MyProfileOrder');
    await see('Something went wrong');
    await tap('Try again');

    // Read while the card still offers it, because the thanks and the wallet must later name the
    // same amount.
    const total = await page.getByTestId(`order-${CONFIRMED}`).getByTestId('Paid online').innerText();
    await onCard(customer, CONFIRMED, 'Cancel order').click();
    await tap('Cancel anyway');
    await tap('Other');
    await page.getByPlaceholder('Reason for cancellation').fill('  I am moving house ');
    await tap('Continue');
    faults.set({ path: CANCEL, kind: 'failing', times: 1 });
    await tap('Refund to wallet');
    await see('Something went wrong. Please try again later.');
    await pressTwice(page.getByRole('button', { name: 'Refund to wallet' }));
    await see(`${total} has been added to your wallet.`);
    const cancellation = { orderNo: CONFIRMED, refundTo: 'wallet', note: 'I am moving house' };
    // Two bodies for three presses: the refused one, and a single one for the double press. The
    // blanks around the note are gone.
    deepEqual(sent, [cancellation, cancellation]);

    await tap('Back to orders');
    await onCard(customer, CONFIRMED, 'Cancelled').waitFor();
    await goTo('MyProfileWallet');
    // The first character, the currency sign, is dropped and the comma made optional: "₹1,207"
    // would look for a plus followed by 1,207 or 1207.
    await see(new RegExp(`\\+.*${total.slice(1).replace(',', ',?')}`));
  },
);

journey('orders: a new one shows after the checkout, is cancelled and ordered again', async (customer) => {
  const { page, see, tap } = customer;
  await arrive(customer);
  await openPaymentPage(customer);
  await (await chooseMethod(customer, 'CASH_ON_DELIVERY')).click();
  await seeThanked(customer);
  // The customer's back end is new and used by nobody else, so the number of its first new order
  // is known beforehand.
  await onCard(customer, 'ZV200001', 'Cancel order').click();
  await tap('I ordered by mistake');
  await tap('Continue');
  await tap('Yes, cancel');
  await tap('Back to orders');

  // The wait is set up before the click, so a quick answer can't slip by.
  const [answer] = await Promise.all([
    page.waitForResponse(/\/reorder$/),
    onCard(customer, 'ZV200001', 'Order again').click(),
  ]);
  equal((await answer.json()).data.totalItems, 2);
  await see('Place Order');
  await tap('Back');
  await see('Order History');
  await tap('Back');
  await see('Hi Meera');
});
