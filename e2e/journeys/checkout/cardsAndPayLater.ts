/*
 * Pays orders by card, instalments, net banking and several pay-later methods. `startAsMeera`
 * leads to the payment page, `choose` picks a method there, and `placeOrder` wraps the steps that
 * pay: it counts the payment requests, waits for the thanks and returns what was asked for. Inside
 * those steps `answerProvider` plays the provider's part, after the press or entry that starts the
 * payment. The first journey also searches for card data and for what one customer leaves behind
 * for the next.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { SAMPLE_CARDS } from '../../../backend/data/paying/cards.ts';
import { MEERA, ROHAN } from '../../../backend/data/people.ts';
import { LINKING_CODE } from '../../../backend/features/payments/linking.ts';
import { shown } from '../../fields.ts';
import { type Customer, journey } from '../../journey.ts';
import { answerProvider, chooseMethod, openPaymentPage, seeThanked } from '../../paying.ts';
import { holdRequests } from '../../requests.ts';
import { findTraces } from '../../traces.ts';

const CVV = '739';

/** Enough for instalments. */
const SERUMS = { 'rosemary-hair-growth-serum': 3 };

async function startAsMeera(customer: Customer): Promise<void> {
  await customer.open('ZV');
  await customer.logIn(MEERA.phoneNumber);
  await openPaymentPage(customer, SERUMS);
}

/**
 * `group` is given for the methods that are listed under BNPL, and left out for the others.
 */
const choose = async (customer: Customer, code: string, group?: string) =>
  (await chooseMethod(customer, code, group)).click();

async function typeCard({ page }: Customer, number: string): Promise<void> {
  await page.getByLabel('Card number').pressSequentially(number);
  // Typed key by key and without the slash; the first journey searches for it as 12/99.
  await page.getByLabel('Valid through (MM/YY)').pressSequentially('1299');
  await page.getByLabel('CVV', { exact: true }).fill(CVV);
  await page.getByLabel('Name on card').fill('Meera Nair');
}

/** Takes the steps, which must end on the list of orders after one payment that completes. Tells what that payment asked for. */
async function placeOrder(customer: Customer, steps: () => Promise<unknown>) {
  const { page } = customer;
  const asked: Record<string, unknown>[] = [];
  // Listening has to begin before the steps, as their first press may already send the request.
  // The listener isn't removed, but each call fills an array of its own, so several orders in one
  // journey don't mix.
  page.on('request', (request) => {
    if (request.url().endsWith('/payment/request')) asked.push(request.postDataJSON().paymentRequest);
  });
  await steps();
  await seeThanked(customer);
  // Counted after the thanks, so a request repeated at any time during the steps makes this fail.
  // It also guarantees the element returned below.
  equal(asked.length, 1);
  return asked[0]!;
}

journey('ways to pay: a new card pays, is saved and pays the next order, and leaves no trace', async (customer) => {
  const { goTo, logIn, logOut, page, see, tap } = customer;
  // Collects addresses, bodies and console lines from before the login on, so that nothing of the
  // journey escapes the check further down.
  const told: string[] = [];
  page.on('request', (request) => told.push(request.url(), request.postData() ?? ''));
  page.on('console', (message) => told.push(message.text()));
  // The number is searched for plain and in groups: the replacement adds a blank after each four
  // digits unless they end the text, so 1234567812345678 would give 1234 5678 1234 5678.
  const number = SAMPLE_CARDS.indian;
  // The code in its quotes, also within a stored text: three digits alone stand in any id.
  const secrets = [number, number.replaceAll(/.{4}(?!$)/g, '$& '), '12/99', `"${CVV}"`, `"${CVV}\\"`];

  await startAsMeera(customer);
  await choose(customer, 'CARD');
  await typeCard(customer, number);
  await tap('Save this card for my next order');
  await placeOrder(customer, async () => {
    // The double click is deliberate: `placeOrder` accepts one payment request only.
    await shown(customer, 'pay-CARD').dblclick();
    await shown(customer, 'providerSheet').waitFor();
    // Searched while the provider's sheet is open, so the card may not be kept even for the time
    // of the payment.
    deepEqual(await findTraces(page, secrets), []);
    await answerProvider(customer);
  });

  await openPaymentPage(customer, SERUMS);
  // The saved card asks for nothing but its CVV; number, date and name aren't typed again.
  await shown(customer, 'section-CARD').click();
  await tap('Mastercard XXXXX-4444');
  await shown(customer, 'cardCvvInput').fill(CVV);
  await placeOrder(customer, async () => {
    await shown(customer, 'pay-CARD').click();
    await answerProvider(customer);
  });
  deepEqual(await findTraces(page, secrets), []);
  // Two payments were made with the card by now, yet none of its secrets may be readable in what
  // the page sent or logged.
  deepEqual(
    told.filter((line) => secrets.some((secret) => line.includes(secret))),
    [],
  );

  await openPaymentPage(customer, SERUMS);
  await tap(/SkyTrail miles/);
  // The provider is closed this time, so there are no thanks to wait for and `placeOrder` doesn't
  // fit. The answer is caught for its order id.
  const [payment] = await Promise.all([page.waitForResponse(/payment\/request/), choose(customer, 'SIMPL', 'BNPL')]);
  await answerProvider(customer, 'Close');
  const hers = ['XXXXX-4444', 'rwd_miles'];
  const order = (await payment.json()).data.result.order_id;
  // All three must be found while Meera is logged in, or finding nothing later would say little.
  // The message names the one that is missed.
  for (const trace of [...hers, order]) ok((await findTraces(page, [trace])).length > 0, `The search misses ${trace}`);
  await logOut();
  await logIn(ROHAN.phoneNumber);
  await goTo('Root');
  await see('Hi Rohan');
  // Card and reward must be gone for Rohan; the order is judged separately.
  deepEqual(await findTraces(page, hers), []);
  // It may still be paid: when she comes back, she is asked before she pays again.
  deepEqual(await findTraces(page, [order]), ['stored storage\\open_payments', 'store.payments.0.orderId']);
});

journey('ways to pay: instalments pay an order by a card of the chosen bank', async (customer) => {
  const { page, see, tap } = customer;
  await startAsMeera(customer);
  await choose(customer, 'NO_COST_EMI');
  await tap('Select your bank');
  await tap('ICICI Bank');
  await tap('Select');
  // The chooser holds the keyboard until it has faded.
  await page.getByText('Select Bank').waitFor({ state: 'detached' });
  // The card belongs to another bank than the one chosen, which has to be noticed before anything
  // is paid.
  await typeCard(customer, SAMPLE_CARDS.emi);
  await see('Selected Bank & card details do not match');
  // Tapping the chosen bank opens the chooser again. The card stays typed in and fits the second
  // bank.
  await tap('ICICI Bank');
  await tap('HDFC Bank');
  await tap('Select');
  const { method } = await placeOrder(customer, async () => {
    await shown(customer, 'pay-NO_COST_EMI').click();
    await answerProvider(customer);
  });
  // A plain card payment would end with the same thanks, so the method that was asked for is
  // compared as well.
  equal(method, 'NO_COST_EMI');
});

journey('ways to pay: net banking pays an order through a bank that the customer searches for', async (customer) => {
  await startAsMeera(customer);
  await choose(customer, 'NET_BANKING');
  // Capitals on purpose: the search must find "Kotak" by "KOT".
  await customer.page.getByLabel('Search by bank name').fill('KOT');
  const { paymentInfo } = await placeOrder(customer, async () => {
    // The tap on the bank starts the payment itself, without a pay button, and so belongs within
    // the steps.
    await customer.tap('Kotak Mahindra Bank');
    await answerProvider(customer);
  });
  deepEqual(paymentInfo, { paymentType: 'NET_BANKING', paymentSubType: 'Kotak Mahindra Bank' });
});

journey('ways to pay: a CRED request places its order although the customer has left the wait', async (customer) => {
  const { page, see, tap } = customer;
  await startAsMeera(customer);
  // The stand-in's customer pays after ten seconds, which must not end the wait before she leaves it.
  const release = await holdRequests(page, /payment\/polling/);
  await placeOrder(customer, async () => {
    await choose(customer, 'CRED');
    // The digit after the currency sign rules out an amount that is still zero.
    await see(/^Amount: ₹ [1-9]/);
    await tap('Cancel Payment');
    await tap('YES');
    // Released after the wait has been left: the thanks must now come without another step by the
    // customer.
    release();
  });
});

journey('ways to pay: LazyPay is linked by its code, and then pays the order', async (customer) => {
  const { page, see } = customer;
  await startAsMeera(customer);
  await choose(customer, 'LAZYPAY', 'BNPL');
  // The click aims at the third digit, yet the typing must fill the code from its first. Only then
  // do one Backspace and one digit correct it below.
  await page.getByLabel('OTP digit 3').click();
  await page.keyboard.type('1239');
  await see('You’ve entered incorrect OTP');
  // The right last digit is enough to link and to start the payment; no button is pressed in
  // between.
  await placeOrder(customer, async () => {
    await page.keyboard.press('Backspace');
    await page.keyboard.type(LINKING_CODE.slice(-1));
    await answerProvider(customer);
  });
});

journey('ways to pay: Simpl, its instalments and Snapmint each pay an order', async (customer) => {
  await customer.open('ZV');
  await customer.logIn(MEERA.phoneNumber);
  for (const code of ['SIMPL', 'SIMPLPAYIN3', 'SNAPMINT']) {
    // The order before has used up the cart and ended on the list of orders, so each method starts
    // from a newly filled one.
    await openPaymentPage(customer, SERUMS);
    const { method } = await placeOrder(customer, async () => {
      await choose(customer, code, 'BNPL');
      await answerProvider(customer);
    });
    equal(method, code);
  }
});
