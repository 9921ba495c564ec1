/*
 * Books online consultations and compares three things: the booking that the app sends, the
 * message that it shows and the wallet afterwards. A booking is paid from the wallet, so the
 * balance tells whether it was charged once, given back or charged although its answer was lost.
 * The list of bookings must be started before the press, because it records requests from that
 * moment on.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../backend/data/people.ts';
import { type Customer, journey, watchFor } from '../journey.ts';
import { answerProvider, chooseMethod, pressTwice } from '../paying.ts';

const DECLINED = 'Doctor is not available at this moment';

/**
 * A click fails when its locator matches several elements, so the name must match exactly and
 * hidden copies are left out.
 */
const control = ({ page }: Customer, role: 'button' | 'radio', name: string) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });

/** The bodies of the bookings that the app sends from now on. */
function watchBookings({ page }: Customer): Record<string, unknown>[] {
  const bookings: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    // The method is checked because other requests may use the same path, and they would count as
    // bookings.
    if (request.method() === 'POST' && request.url().endsWith('/so/consultations'))
      bookings.push(request.postDataJSON());
  });
  return bookings;
}

/** From the button of the first or second online expert to the choice of the patient. */
async function consult(customer: Customer, expert: number, category: string, language: string): Promise<void> {
  const { goTo, tap } = customer;
  await goTo('SecondOpinion', { screen: 'experts' });
  // Counted from zero: 0 presses the first visible button, 1 the second.
  await control(customer, 'button', 'Consult Now').nth(expert).click();
  await control(customer, 'radio', category).click();
  await tap('Next');
  await control(customer, 'radio', language).click();
  await tap('Continue');
}

async function seeBalance({ goTo, page }: Customer, balance: number): Promise<void> {
  await goTo('WalletRecharge');
  await page.getByTestId('walletBalanceAmount').getByText(`₹${balance}`, { exact: true }).waitFor();
}

journey('consultation booking: two quick presses book once, as chosen, and charge once', async (customer) => {
  const { logIn, open, see, tap } = customer;
  const bookings = watchBookings(customer);
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await consult(customer, 0, 'Skin', 'Kannada');
  await see('Selected');
  await tap('Arjun Nair');
  await tap('Submit');
  await pressTwice(control(customer, 'button', 'Pay ₹199'));
  await see(/^Waiting for the doctor to accept|^Doctor is reading your case/);
  // 250 − 199 = 51. The balance could not have covered a second charge, so the bookings are
  // counted as well.
  await seeBalance(customer, 51);
  // The chosen expert and patient must arrive as their ids, and the label "Skin" as the key
  // 'skin'.
  deepEqual(
    bookings.map(({ doctorId, patientId, category, language }) => [doctorId, patientId, category, language]),
    [[7001, 50_002, 'skin', 'Kannada']],
  );
});

journey('consultation booking: a new customer adds a patient, tops up, is declined and refunded', async (customer) => {
  const { logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn({ phoneNumber: '9000003001', firstName: 'Nisha', lastName: 'Rao', email: 'nisha@example.com' });
  await consult(customer, 1, 'Hair', 'Hindi');
  await page.getByLabel('Name', { exact: true }).fill('Nisha Rao');
  await tap('Choose a gender');
  await tap('Female');
  await page.getByLabel('Age', { exact: true }).fill('29');
  await page.getByLabel('Weight', { exact: true }).fill('54');
  await tap('Submit');
  await see('Female | 29 years | 54 kgs');
  await tap('Submit');

  // This customer starts without enough for the ₹199, so the sheet offers a top-up in place of
  // payment.
  await tap('Add ₹200 to wallet');
  await (await chooseMethod(customer, 'PHONEPE_GOKWIK', 'UPI')).click();
  await answerProvider(customer);
  await tap('Continue To Consultation');
  await tap('Pay ₹199');
  await see(DECLINED);
  // All of the added ₹200 is there after the decline, so none of the ₹199 stays taken.
  await seeBalance(customer, 200);
});

journey('consultation booking: a link books nothing, and a lost answer leads to "Chats"', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  const bookings = watchBookings(customer);
  await open('YL');
  await logIn(MEERA.phoneNumber);
  // The link names a price of 1, but the button and the booking below must both use 199.
  await open('YL', '/l?isGeneric=true&targetRoute=SONewConsultation&doctorId=7003&patientId=50001&fixedPrice=1');
  await see('Pay ₹199');
  // Checked before any press: opening the link alone sends no booking.
  equal(bookings.length, 0);

  (await backend('YL')).faults.set({ path: '/so/consultations', method: 'POST', kind: 'lost' });
  // The watch starts before the press, so a decline that shows briefly before the right message is
  // noticed too.
  const wasDeclined = await watchFor(page, DECLINED);
  await tap('Pay ₹199');
  await see('We could not confirm your consultation. Please check your chats.');
  await see('Active Sessions');
  equal(await wasDeclined(), false);
  // One entry also shows that the app didn't repeat the booking when no answer came.
  deepEqual(
    bookings.map(({ fixedPrice }) => fixedPrice),
    [199],
  );
  // ₹199 is gone, so the back end did book. That is why the customer is sent to her chats and not
  // told of a decline.
  await seeBalance(customer, 51);
});
