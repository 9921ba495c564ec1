import { createPhone, type Phone } from '@testing/phone';

import { createBackend } from '../../app.ts';
import { newAppointments } from '../../appointments.ts';
import { slotAfter } from '../../calendar.ts';
import type { Brand } from '../../data/brands.ts';
import { fieldOf } from '../../data/consulting/doctors.ts';
import { ISHA, MEERA, type Person, TARA } from '../../data/people.ts';
import { PRODUCTS } from '../../data/products.ts';

const [EARLY, LATE] = [slotAfter(1, 10), slotAfter(1, 19)];

async function phoneOf(customer: Person, backend = createBackend({ brand: 'ZV' })) {
  const phone = createPhone(backend);
  await phone.logIn(customer.phoneNumber);
  return phone;
}

const book = (phone: Phone, wish: object) => phone.ask('POST', 'consult/book-slot', { category: ['skin'], ...wish });
const move = (phone: Phone, token: unknown, { date, slot }: typeof EARLY) =>
  phone.ask('POST', 'consult/reschedule-appointment', { schedule_token: token, appointment_date: date, slot });

test('a booking takes its slot; moving and cancelling free it, for the owner alone', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const [tara, meera] = [await phoneOf(TARA, backend), await phoneOf(MEERA, backend)];
  const { id: appointmentId, schedule_token: token } = (await book(tara, EARLY)).data!;
  expect((await book(meera, EARLY)).data).toEqual({ Slot_Full: true });
  expect((await move(meera, token, LATE)).status).toBe(403);
  const cancel = (phone: Phone, { id }: Person) =>
    phone.ask('POST', 'consult/cancel', { patientId: id, appointmentId });
  expect((await cancel(meera, MEERA)).data).toEqual({ status: false });

  await move(tara, token, LATE);
  expect((await tara.ask('GET', 'consult/future-appointment')).data).toMatchObject({
    appointmentId,
    appointmentDetails: { date: LATE.date, time: LATE.slot },
  });
  expect((await book(meera, EARLY)).data).toHaveProperty('id');

  await cancel(tara, TARA);
  expect((await tara.ask('GET', 'consult/future-appointment')).data).toEqual({});
  expect((await book(meera, LATE)).data).toHaveProperty('id');
});

test.each([
  ['an empty category', { ...EARLY, category: [''] }],
  ['a slot outside the calendar', slotAfter(8, 10)],
])('%s is refused', async (_, wish) => {
  expect((await book(await phoneOf(TARA), wish)).status).toBe(400);
});

test('an order gets its slot, or another one when that has gone', () => {
  const appointments = newAppointments();
  const wish = { ...LATE, category: ['is_hc'] };
  expect(appointments.bookWithOrder('1', {})).toBeUndefined();
  expect(appointments.bookWithOrder('1', wish)).toMatchObject({ ...LATE, source: 'O' });
  const second = appointments.bookWithOrder('2', wish);
  expect(second).toMatchObject({ source: 'O' });
  expect(second).not.toMatchObject(LATE);
});

test.each<Brand>(['ZV', 'RV', 'YL'])('the sample customers of %s meet every card of the cart', async (brand) => {
  const needingDoctor = PRODUCTS[brand].filter((it) => (it.isRx || it.isDoctorAdvised) && it.stock > 0);
  const baskets = [...needingDoctor.map((product) => [product]), needingDoctor];
  const met = new Set();
  for (const customer of [MEERA, ISHA]) {
    for (const products of baskets) {
      const phone = await phoneOf(customer, createBackend({ brand }));
      for (const { sku } of products)
        await phone.ask('POST', 'cart/V2', { cartItems: [{ action: 'add', qty: 1, sku }] });
      const categories = products.map(({ category }) => fieldOf(category));
      met.add((await phone.ask('POST', 'consult/v2/check-prescription', { categories })).data?.cardType);
    }
  }
  expect(met).toEqual(
    new Set([
      'BOOK_APPOINTMENT',
      'APPOINTMENT_AVAILABLE',
      'VIEW_PRESCRIPTION',
      'VIEW_PRESCRIPTION_PARTIAL',
      'BOOK_APPOINTMENT_PSEUDO_RX',
      'INSTANT_RX',
    ]),
  );
});
