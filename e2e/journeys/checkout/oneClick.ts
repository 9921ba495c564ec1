/*
 * Buys from the product page through the one-click sheet, once for each kind of customer or
 * mishap: a provider payment, a decline, a wallet, a linked Simpl, a failed add and a booked slot.
 * Each journey starts with arrive, which logs in and keeps a live list of the order requests
 * together with what the back end answered. The journeys then compare that list with what the
 * screen promised, so a second order or a wrong sum shows up even when the thank-you page looks
 * right.
 */
import { deepEqual, equal, match } from 'node:assert/strict';

import { slotAfter } from '../../../backend/calendar.ts';
import { DEV, KAVYA, MEERA, ROHAN } from '../../../backend/data/people.ts';
import { type Customer, journey } from '../../journey.ts';
import { answerProvider, chooseMethod, pressTwice, seeThanked } from '../../paying.ts';
import { holdRequests } from '../../requests.ts';

/** ₹379 and ₹49 for shipping. */
const OIL = 'onion-hair-oil';
const MEDICINE = 'finasteride-1-mg-tablets';
const FAILED = 'Your Payment has failed!';

interface Order {
  asked: { method?: string; amount?: number; bookSlotData?: { slot?: string; date?: string } };
  /** What the back end charges. Absent when it has made no order. */
  amount?: number;
}

/** Launches the app for a customer, and returns the orders that it asks for. */
async function arrive({ logIn, open, page }: Customer, { phoneNumber } = MEERA): Promise<Order[]> {
  const orders: Order[] = [];
  // The route is in place before the app opens, so no order can slip past it. It lets the request
  // through to the back end, notes both sides, and then hands the app the same answer.
  await page.route('**/payment/request', async (route) => {
    const response = await route.fetch();
    // An answer that isn't JSON, or has no result, gives undefined here instead of breaking the
    // route. That is how a failed order looks in the list.
    const amount = (await response.json().catch(() => ({}))).data?.result?.amount;
    orders.push({ asked: route.request().postDataJSON().paymentRequest, amount });
    await route.fulfill({ response });
  });
  await open('ZV');
  await logIn(phoneNumber);
  return orders;
}

async function buyNow({ goTo, page, tap }: Customer, urlKey = OIL): Promise<void> {
  await goTo('ProductPage', { urlKey });
  // The press waits until the app itself reports the offer, so the journey doesn't depend on how
  // quickly that is ready.
  await page.waitForFunction(() => testBridge.isOneClickOffered());
  await tap('Buy Now');
}

const payButton = ({ page }: Customer) => page.getByTestId('oneClickPay');

journey('one click: two quick presses leave one order of the sum that the sheet shows', async (customer) => {
  const { page, see } = customer;
  const orders = await arrive(customer);
  await buyNow(customer);
  // ₹178 is what remains of ₹379 + ₹49 = ₹428 after the ₹250 in Meera's wallet.
  for (const text of [/^Deliver to/, 'Pay Using', 'PhonePe', 'Pay ₹178']) await see(text);
  await pressTwice(payButton(customer));
  await answerProvider(customer, 'Pay');
  await seeThanked(customer);
  // One entry proves that the second press made no order. Its three values compare the method, the
  // sum asked for and the sum charged with the sheet's ₹178.
  deepEqual(
    orders.map(({ asked, amount }) => [asked.method, asked.amount, amount]),
    [['PHONEPE_GOKWIK', 178, 178]],
  );
  const events = (await page.evaluate(() => testBridge.takeEvents())).map((event) => JSON.stringify(event));
  const purchases = events.filter((event) => event.includes('"Purchased Again"'));
  equal(purchases.length, 1);
  // The word boundary keeps a longer number such as 1780 from passing as 178.
  match(purchases[0]!, /"amount":178\b/);
});

journey('one click: a declined payment is finished on the payment page', async (customer) => {
  const { page, see } = customer;
  const orders = await arrive(customer);
  await buyNow(customer);
  await payButton(customer).click();
  await answerProvider(customer, 'Decline');
  await see(FAILED);
  // The wait for the cart starts together with the click, because an answer that arrives before
  // anybody listens would be missed. A method is chosen once the cart has been fetched again.
  await Promise.all([page.waitForResponse(/\/cart\/V2$/), page.getByTestId('closeRetryPaymentModal').click()]);
  await (await chooseMethod(customer, 'CASH_ON_DELIVERY')).click();
  await seeThanked(customer);
  deepEqual(
    orders.map(({ asked }) => asked.method),
    ['PHONEPE_GOKWIK', 'CASH_ON_DELIVERY'],
  );
});

journey('one click: a wallet order that fails says so, and the next try is charged once', async (customer) => {
  const { backend, page, see } = customer;
  const orders = await arrive(customer, ROHAN);
  await buyNow(customer);
  for (const text of ['Wallet', 'Place Order']) await see(text);
  // The fault is spent on the first request, so the next try reaches the back end without clearing
  // anything.
  (await backend('ZV')).faults.set({ path: '/portal/payment/request', kind: 'failing', times: 1 });
  await payButton(customer).click();
  await see('Something went wrong. Please try again later.');

  await payButton(customer).waitFor();
  // The user data fetched after the order carries the new balance. Listening starts alongside the
  // presses so that this answer isn't missed.
  const [user] = await Promise.all([page.waitForResponse(/\/portal\/user(\?|$)/), pressTwice(payButton(customer))]);
  // The wallet pays the whole ₹428. A second charge would take 856 and fail here.
  equal((await user.json()).data.walletPoints, ROHAN.walletPoints - 428);
  await seeThanked(customer);
  // The failed try has no amount, and the second charges 0 because the wallet has covered the sum.
  deepEqual(
    orders.map(({ amount }) => amount),
    [undefined, 0],
  );
});

journey('one click: a customer with a linked Simpl pays later', async (customer) => {
  const orders = await arrive(customer, KAVYA);
  await buyNow(customer);
  await customer.see('Simpl');
  await customer.tap('Place Order');
  await answerProvider(customer, 'Pay');
  await seeThanked(customer);
  deepEqual(
    orders.map(({ asked, amount }) => [asked.method, amount]),
    [['SIMPL', 428]],
  );
});

journey('one click: a failed add offers nothing, and without a way to pay the cart opens', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  await arrive(customer, DEV);
  // Limited to POST, so reading the cart at the same path still works while the add fails.
  (await backend('ZV')).faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'failing', times: 1 });
  const loader = page.getByText(/^Please wait while we fetch/);
  // Holding these requests keeps the loader on screen until it has been seen. Without that it
  // could come and go before the wait begins.
  const release = await holdRequests(page, /oneClickCheckout=1/);
  await buyNow(customer);
  await loader.waitFor();
  release();
  await loader.waitFor({ state: 'hidden' });
  equal(await payButton(customer).count(), 0);

  // The single fault is used up by now, so this add succeeds and the missing pay button comes from
  // the customer having no way to pay.
  await open('ZV');
  await buyNow(customer);
  await see('Price Details');
  await see('Onion Hair Oil');
  equal(await payButton(customer).count(), 0);
  await tap('Place Order');
  await see('Cash on Delivery');
});

journey('one click: a slot picked in the sheet goes with this order, and not with the next', async (customer) => {
  const { goTo, page, see, tap } = customer;
  const { date, slot } = slotAfter(1, 10);
  const orders = await arrive(customer, ROHAN);
  await buyNow(customer, MEDICINE);
  await tap('Change the consultation');
  await tap(/^Date: /);
  await page.getByRole('radio', { name: date }).click();
  await tap(/^Time: /);
  await page.getByRole('radio', { name: '10:00 AM-10:30 AM' }).click();
  await tap(slot);
  await tap('Save Changes');
  await see(`A doctor will call you ${slot} on ${date}`);
  await payButton(customer).click();
  await seeThanked(customer);
  await goTo('Root', { screen: 'Home' });
  await see(new RegExp(date));

  // This second purchase takes the default product and picks no slot. Any slot in its request
  // would be left over from the first.
  await buyNow(customer);
  await payButton(customer).click();
  await seeThanked(customer);
  deepEqual(
    orders.map(({ asked }) => [asked.bookSlotData?.date, asked.bookSlotData?.slot]),
    [
      [date, slot],
      [undefined, undefined],
    ],
  );
});
