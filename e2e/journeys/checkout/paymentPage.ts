/*
 * Pays for carts on the payment page and checks that each attempt ends in the right number of
 * orders, whatever the provider, the network or an impatient customer does. Most journeys begin
 * with arrive, which returns a list that keeps growing with each order request. They then choose a
 * method, answer the provider and wait for the thank-you page or a message. Counts of requests
 * catch double presses, while the cart and the order list show what the back end made of them.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA, ROHAN } from '../../../backend/data/people.ts';
import { createPhone } from '../../../testing/phone.ts';
import { type Customer, journey } from '../../journey.ts';
import {
  answerProvider,
  chooseMethod,
  leaveCartForPayment,
  openPaymentPage,
  pressTwice,
  seeThanked,
} from '../../paying.ts';
import { watchBodies } from '../../requests.ts';

const FAILED = 'Your Payment has failed!';
const UNCONFIRMED = 'Payment not confirmed yet';
const CONFIRMATION = '/portal/checkout/gokwik-cod';
const THREE_DAYS = 3 * 24 * 3_600_000;

/** Logs in and opens the payment page. Returns the orders that the app asks for from then on. */
async function arrive(customer: Customer, { phoneNumber } = MEERA) {
  const asked: { method?: string; amount?: number; partialCod?: boolean; rewardId?: string }[] = [];
  // Requests are noted when sent, not when answered, so an attempt that fails or is abandoned
  // counts as well. Callers must read the list after the step they check, as it fills while they
  // run.
  customer.page.on('request', (request) => {
    if (request.url().endsWith('/payment/request')) asked.push(request.postDataJSON().paymentRequest);
  });
  await customer.open('ZV');
  await customer.logIn(phoneNumber);
  await openPaymentPage(customer);
  return asked;
}

async function seeEmptyCart({ goTo, page, see }: Customer): Promise<void> {
  // Reads the total from the back end's answer before looking at the screen, so a stale empty view
  // can't pass.
  const [answer] = await Promise.all([page.waitForResponse(/\/cart\/V2$/), goTo('Cart')]);
  equal((await answer.json()).data.totalItems, 0);
  await see('Missing Cart Items?');
}

/**
 * By default this pays with a wallet provider. The method matters to the outcome: MOBIKWIK closed
 * unpaid is reported as failed, but UPI closed the same way stays unconfirmed.
 */
async function payThroughProvider(customer: Customer, choice: string, code = 'MOBIKWIK', group = 'WALLETS') {
  await (await chooseMethod(customer, code, group)).click();
  await answerProvider(customer, choice);
}

const CONFIRMATIONS = [
  { when: '', fails: false },
  { when: ', also when the confirmation fails once', fails: true },
];

// Two journeys in each of two rounds make four. In the second round the first confirmation fails
// and the order must still go through.
for (const { when, fails } of CONFIRMATIONS) {
  // Called after arrive and before the press. When fails is false the expression stops there and
  // sets no fault.
  const disturb = async ({ backend }: Customer) =>
    fails && (await backend('ZV')).faults.set({ path: CONFIRMATION, kind: 'failing', times: 1 });

  journey(`payment: two presses on cash on delivery leave one order${when}`, async (customer) => {
    const asked = await arrive(customer);
    await disturb(customer);
    await pressTwice(await chooseMethod(customer, 'CASH_ON_DELIVERY'));
    await seeThanked(customer);
    equal(asked.length, 1);
    await seeEmptyCart(customer);
  });

  journey(`payment: two presses in the wallet row leave one order${when}`, async (customer) => {
    const { page, see } = customer;
    const asked = await arrive(customer, ROHAN);
    await disturb(customer);
    await page.getByTestId('walletCheckbox').click();
    await see('There is nothing left to pay');
    await pressTwice(page.getByTestId('payCta'));
    await seeThanked(customer);
    // The wallet covers the sum, so the single request asks for 0.
    deepEqual(
      asked.map(({ amount }) => amount),
      [0],
    );
    await seeEmptyCart(customer);
  });
}

journey('payment: who hasn’t paid reads that it failed, keeps the cart, and can pay again', async (customer) => {
  const { see, tap } = customer;
  const asked = await arrive(customer);
  // Three ways of not paying, including a provider that claims success without being paid. Each
  // must leave a cart that can be taken to payment again.
  for (const choice of ['Decline', 'False success', 'Close']) {
    await payThroughProvider(customer, choice);
    await see(FAILED);
    await tap('Retry Payment');
    await leaveCartForPayment(customer);
  }
  await payThroughProvider(customer, 'Pay');
  await seeThanked(customer);
  // Three unpaid tries and the paid one make four requests. A single distinct amount among them
  // shows that no failed try changed the sum.
  equal(new Set(asked.map(({ amount }) => amount)).size, 1);
  equal(asked.length, 4);
  await seeEmptyCart(customer);
});

for (const reloads of [false, true]) {
  journey(
    `payment: a late one never shows as failed and ends in one order${reloads ? ', also after a reload' : ''}`,
    async (customer) => {
      const { open, page, see } = customer;
      let hasShownFailure = false;
      // The failure text might appear for just a moment, so an observer inside the page reports it
      // instead of a check at the end. The function and the script are registered before the app
      // opens and are there again after a reload.
      await page.exposeFunction('onFailureShown', () => (hasShownFailure = true));
      await page.addInitScript(
        `new MutationObserver(() => document.body?.textContent.includes(${JSON.stringify(FAILED)}) && onFailureShown())
        .observe(document, { subtree: true, childList: true, characterData: true })`,
      );
      const asked = await arrive(customer);
      // The provider's late outcome has to be accepted before the reload. Reloading sooner could
      // cut that request off, and there would be no payment to wait for.
      await Promise.all([page.waitForResponse(/\/outcomes$/), payThroughProvider(customer, 'Pay late')]);
      await Promise.all([
        page.waitForResponse(/onboarding-sequence\?page=thankyou/, { timeout: 30_000 }),
        reloads ? open('ZV') : see(UNCONFIRMED),
      ]);
      await seeThanked(customer);
      deepEqual([asked.length, hasShownFailure], [1, false]);
      await seeEmptyCart(customer);
    },
  );
}

journey('payment: slow rewards move no way to pay', async (customer) => {
  const { backend, goTo, logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('ATCInterstitial', { products: { ZV1006: 2 } });
  // Four seconds leave time to measure the button before the rewards arrive. The fault must be set
  // before Place Order, which opens the page that asks for them.
  (await backend('ZV')).faults.set({ path: '/portal/wallet/twid', kind: 'slow', delay: 4000 });
  await tap('Place Order');
  const payButton = page.getByTestId('pay-PHONEPE_GOKWIK');
  // The page waits for a second.
  await payButton.click({ trial: true });
  const before = await payButton.boundingBox();
  await see('SkyTrail miles');
  // Compares position and size, so rewards that push the button down or resize it fail the
  // journey.
  deepEqual(await payButton.boundingBox(), before);
});

journey('payment: after one that was left open, the next one asks first', async (customer) => {
  const { see, tap } = customer;
  const asked = await arrive(customer);
  await payThroughProvider(customer, 'Close', 'UPI', 'UPI');
  await see(UNCONFIRMED);
  await tap('OK');
  await leaveCartForPayment(customer);
  await (await chooseMethod(customer, 'CASH_ON_DELIVERY')).click();
  await see('Pay again?');
  // Still one request while the question is open: the second order is asked for after YES, not
  // before.
  equal(asked.length, 1);
  await tap('YES');
  await seeThanked(customer);
  equal(asked.length, 2);
});

journey('payment: an earlier one that completes closes the provider of the next, with one order', async (customer) => {
  const { backend, goTo, page, see, tap } = customer;
  const asked = await arrive(customer);
  // The answer to the first order request is kept for its order id, which is needed to complete
  // that payment later from outside the page.
  const [answer] = await Promise.all([
    page.waitForResponse(/\/payment\/request$/),
    payThroughProvider(customer, 'Close', 'UPI', 'UPI'),
  ]);
  const { data } = await answer.json();
  await see(UNCONFIRMED);
  await tap('OK');
  await leaveCartForPayment(customer);
  await (await chooseMethod(customer, 'MOBIKWIK', 'WALLETS')).click();
  await tap('YES');
  await page.getByTestId('providerSheet').waitFor();
  // This pays the first order while the provider of the second is open, as a late confirmation
  // would.
  const outcome = { orderId: data.result.order_id, outcome: 'paid' };
  await createPhone(await backend('ZV')).ask('POST', 'gateway/outcomes', outcome);
  await seeThanked(customer);
  await page.getByTestId('providerSheet').waitFor({ state: 'detached' });
  // Both payments asked for an order, yet the list of orders below must show a single one.
  equal(asked.length, 2);
  await goTo('MyProfileOrder');
  equal(
    await page
      .getByText(/^#ZV200\d{3}$/)
      .filter({ visible: true })
      .count(),
    1,
  );
});

journey('payment: a cash order that was given up is not placed three days later', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  const { faults } = await backend('ZV');
  const confirmations = watchBodies(page, CONFIRMATION);
  await arrive(customer);
  faults.set({ path: CONFIRMATION, kind: 'dropped' });
  await (await chooseMethod(customer, 'CASH_ON_DELIVERY')).click();
  await see('Order not confirmed yet');
  await tap('OK');
  // Leaving for a blank page unloads the app before the fault is lifted. No confirmation can then
  // slip through or change the count taken next.
  await page.goto('about:blank');
  faults.clear();
  const before = confirmations.length;

  // The browser's clock is moved before the app opens again, so the app finds its pending order
  // three days old from its first moment.
  await page.clock.install({ time: Date.now() + THREE_DAYS });
  await open('ZV');
  await see('We could not confirm your order yet. Please see your orders.');
  await customer.goTo('Cart');
  await see('Place Order');
  // An unchanged count means the old order was not sent again on the return.
  equal(confirmations.length, before);
});

/** Paytm counts as not installed. */
const GROUPS = {
  UPI: ['PHONEPE_GOKWIK', 'GPAY_GOKWIK', 'UPI'],
  UPI_APPS: ['PHONEPE_JUSPAY', 'GPAY_JUSPAY'],
  WALLETS: ['PHONEPE', 'PAYZAPP', 'FREECHARGE'],
};

for (const [group, codes] of Object.entries(GROUPS)) {
  journey(`payment: ${codes.join(', ')} each pay an order`, async (customer) => {
    const asked = await arrive(customer);
    for (const code of codes) {
      // arrive has already opened the payment page for the first method. Later methods need a new
      // cart, since the order before has used up the last one.
      if (asked.length > 0) await openPaymentPage(customer);
      await payThroughProvider(customer, 'Pay', code, group);
      await seeThanked(customer);
    }
    // The methods must match the codes in number and order, so a doubled or swapped order fails
    // too.
    deepEqual(
      asked.map(({ method }) => method),
      codes,
    );
  });
}

journey('payment: CRED pays an order while the customer waits', async (customer) => {
  await arrive(customer);
  await (await chooseMethod(customer, 'CRED')).click();
  await customer.see('Payment link has been generated');
  await seeThanked(customer);
});

journey(
  'payment: a reward pays its part, and an address without cash on delivery takes a part ahead',
  async (customer) => {
    const { page, see, tap } = customer;
    const asked = await arrive(customer);
    await tap('SkyTrail miles');
    await see('SkyTrail miles pay ₹40');
    await payThroughProvider(customer, 'Pay');
    await seeThanked(customer);

    await openPaymentPage(customer);
    // Cash on delivery has to be seen at the first address. Its absence after the change would
    // otherwise also fit a page that is still loading.
    await page.getByTestId('method-CASH_ON_DELIVERY').waitFor();
    await page.getByTestId('editDeliveryAddress').filter({ visible: true }).click();
    await tap(/Thekkedath House/);
    await page.getByTestId('method-CASH_ON_DELIVERY').waitFor({ state: 'detached' });
    await (await chooseMethod(customer, 'PARTIAL_COD')).click();
    // The page has a button with the same test id for paying in full, so the search is limited to
    // the sheet.
    await page.getByTestId('partialCodSheet').getByTestId('pay-PHONEPE_GOKWIK').click();
    await answerProvider(customer);
    await seeThanked(customer);

    const [rewarded, ahead] = asked;
    deepEqual([rewarded?.rewardId, ahead?.rewardId, ahead?.partialCod], ['rwd_miles', undefined, true]);
    // The part ahead is a fifth of the full sum, rounded up. The first order asked for ₹40 less
    // than that sum because of the reward. Had it asked for 388, the full sum would be 428 and the
    // part 86, from 85.6.
    equal(ahead?.amount, Math.ceil((Number(rewarded?.amount) + 40) / 5));
  },
);
