/*
 * Books free consultations through the sheet that a swipe on a prescription product's page opens.
 * The journeys cover a new customer who signs up on the way, the switch between an instant call
 * and a slot, and a slot that somebody else takes first. They share swipeToBook to reach the
 * sheet, and then pick a slot before they book. The back end's rule of one appointment per
 * customer serves as a check: a booking that should have failed would block the next.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { ONE_TIME_PASSWORD, TARA } from '../../../backend/data/people.ts';
import { PRODUCTS } from '../../../backend/data/products.ts';
import { createPhone } from '../../../testing/phone.ts';
import { type Customer, journey } from '../../journey.ts';
import { scrollTo } from '../../scrolling.ts';
import { pickTomorrow, TOMORROW } from '../../slots.ts';

/**
 * The first product marked isRx, so the journeys don't depend on a fixed name. Without such a
 * product the file fails as it loads.
 */
const MEDICINE = `/product/${PRODUCTS.ZV.find(({ isRx }) => isRx)!.urlKey}`;
const NEWCOMER = { phoneNumber: '9000000171', firstName: 'Arjun', lastName: 'Rao', email: 'arjun.rao@example.com' };
const BOOK = 'Book Free Consult';

async function swipeToBook({ page }: Customer): Promise<void> {
  const thumb = page.getByTestId('SwipeThumb').filter({ visible: true });
  await page.getByText('Buy Now').first().waitFor();
  // The thumb has to be on screen and at rest before it is measured, since the mouse works with
  // screen coordinates and would otherwise press beside it.
  await scrollTo(page, thumb);
  await thumb.evaluate((view) => view.scrollIntoView({ block: 'center' }));
  // After an earlier swipe the thumb is still on its way back.
  await page.waitForFunction(() => document.querySelector('[data-testid=SwipeThumb]')!.clientWidth < 60);
  await thumb.hover();
  const { y, height } = (await thumb.boundingBox())!;
  await page.mouse.down();
  // Moves in eight steps so that the page receives a drag and not a single jump. The height stays
  // at the middle of the thumb, and x = 300 is a position in the window, not a distance.
  await page.mouse.move(300, y + height / 2, { steps: 8 });
  await page.mouse.up();
}

journey('a new customer books a consultation from a product’s page, and only one', async (customer) => {
  const { goTo, open, page, see, tap } = customer;
  await open('ZV', MEDICINE);
  await swipeToBook(customer);
  // Limited to the visible field, because fill fails when several elements match.
  const type = (field: string, text: string) => page.getByTestId(field).filter({ visible: true }).fill(text);
  await type('phoneNumber', NEWCOMER.phoneNumber);
  await tap('Get OTP');
  for (const field of ['firstName', 'lastName', 'email'] as const) await type(field, NEWCOMER[field]);
  await tap('Proceed');
  await type('otp', ONE_TIME_PASSWORD);

  await tap('Language: English');
  await tap('Hindi');
  await pickTomorrow(customer);
  // Listening starts together with the press, and the request's own body shows what was booked,
  // whatever the screen says.
  const [booking] = await Promise.all([page.waitForRequest(/consult\/book-slot/), tap(BOOK)]);
  const { date, slot, language, category } = booking.postDataJSON();
  deepEqual({ date, slot, language, category }, { ...TOMORROW, language: 'Hindi', category: ['is_hc'] });
  await see('Your consultation is booked');

  await swipeToBook(customer);
  // A different slot from the first, so the refusal comes from the existing appointment and not
  // from a slot that is taken.
  await pickTomorrow(customer, '10:10 AM-10:20 AM');
  await tap(BOOK);
  await see('You already have an existing appointment');

  await goTo('Home');
  await see('Hair consultation');
  await see(TOMORROW.date);

  await page.getByTestId('tab-consult').last().click();
  await page
    .getByTestId('actionCard')
    .filter({ hasText: TOMORROW.date })
    .getByText(/in Hindi$/)
    .waitFor();
});

journey('the booking sheet opens on the instant call, and its switch leads to the slots', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  // Set before the page opens, so the sheet finds the instant call on offer from the start.
  (await backend('ZV')).setInstantCall(true);
  await open('ZV', MEDICINE);
  await logIn(NEWCOMER);
  await swipeToBook(customer);
  await see('Talk to a doctor now');
  await page.getByRole('switch').click();
  await see('Choose a slot');
  // The second press turns the instant call on again. The booking that follows therefore needs no
  // slot.
  await page.getByRole('switch').click();
  await tap(BOOK);
  await see('A doctor will call you shortly');
});

journey('a slot that is taken while the booking sheet is open is not booked', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  await open('ZV', MEDICINE);
  await logIn(NEWCOMER);
  await swipeToBook(customer);
  await pickTomorrow(customer);

  // The order matters: this customer has already picked the slot when another phone books it, so
  // her sheet still offers what is gone.
  const otherPhone = createPhone(await backend('ZV'));
  await otherPhone.logIn(TARA.phoneNumber);
  await otherPhone.ask('POST', 'consult/book-slot', { ...TOMORROW, category: ['skin'] });
  await tap(BOOK);
  await see('All Slots are full');
  await see('10:10 AM-10:20 AM');
  await page.getByText(TOMORROW.slot).waitFor({ state: 'hidden' });
  // The taken slot has left the list and took her choice with it. The button stays disabled until
  // another slot is picked.
  equal(await page.getByRole('button', { name: BOOK }).isDisabled(), true);

  // Fails a single booking, so the same press can succeed the next time without picking the slot
  // again.
  (await backend('ZV')).faults.set({ path: '/portal/consult/book-slot', kind: 'failing', times: 1 });
  await tap('10:10 AM-10:20 AM');
  await tap(BOOK);
  await see('Something went wrong. Please try again later.');
  // Had either attempt booked, this one would meet an existing appointment.
  await tap(BOOK);
  await see('Your consultation is booked');
});
