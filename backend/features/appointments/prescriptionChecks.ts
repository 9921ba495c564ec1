/*
 * Answers the cart and the checkout on whether the medicines in the basket need a doctor's call.
 * `check` gathers the medicines, a fitting appointment and the prescribed product, `cardTypeOf`
 * picks one card from these, and `CARDS` supplies its texts and icon. Two paths share all of this
 * and differ only in the form of the free slots they add.
 */
import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { cardData } from '@/shared/cart/CartAppointmentCardWrapper/cardData';

import { ok, refuse } from '../../answers.ts';
import { type Appointment, fieldsIn, newAppointments } from '../../appointments.ts';
import { cartsOf } from '../../cart/carts.ts';
import { newCustomers } from '../../customers.ts';
import { prescribedFor } from '../../data/consulting/prescriptions.ts';
import type { Person } from '../../data/people.ts';
import type { Product } from '../../data/products.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';
import { NO_CATEGORY } from './booking.ts';

const IA_LABEL = 'A call right after your order';

/** The cart's cards: the icon and text of the strip, and the card's own texts. */
const CARDS = {
  BOOK_APPOINTMENT: [
    'call',
    'Your medicines ship after the doctor’s call',
    { title: 'Unlocked <b>FREE</b> Doctor Consultation', iaLabel: IA_LABEL },
  ],
  APPOINTMENT_AVAILABLE: [
    'arrived',
    'Your medicines ship after the doctor’s call',
    { title: 'Your consultation is <b>already booked</b>', iaLabel: 'A doctor calls you right away' },
  ],
  VIEW_PRESCRIPTION: [
    'arrived',
    'Your order ships without a call',
    { title: 'You have a <b>prescription</b> for your medicines', buttonLabel: 'View' },
  ],
  VIEW_PRESCRIPTION_PARTIAL: [
    'call',
    'A doctor calls you about the others',
    { title: 'Your <b>prescription</b> covers some of your medicines', buttonLabel: 'View' },
  ],
  BOOK_APPOINTMENT_PSEUDO_RX: [
    'call',
    'Ask a doctor how to get the most out of it',
    {
      title: 'A <b>FREE</b> consultation comes with this order',
      selectedTitle: 'Your <b>FREE</b> consultation',
      bookButtonLabel: 'Book Now',
      cancelButtonLabel: 'Cancel',
      iaLabel: IA_LABEL,
    },
  ],
  INSTANT_RX: ['prescription', 'Your doctor writes the prescription after your order', {}],
} as const satisfies Record<string, readonly [string, string, Sent<typeof cardData>]>;

/**
 * The order of the checks decides. A prescription for something in the basket wins over an
 * appointment, and an appointment wins over an empty list of medicines. With two medicines of
 * which one is prescribed the result is 'VIEW_PRESCRIPTION_PARTIAL', even if a call is booked.
 */
function cardTypeOf(
  medicines: readonly Product[],
  prescribed?: Product,
  appointment?: Appointment,
): keyof typeof CARDS {
  // `includes` compares objects by identity, so `prescribed` has to be the very object that stands
  // in `medicines`. That is why `check` draws both from the same `products` array.
  if (prescribed && medicines.includes(prescribed)) {
    return medicines.length === 1 ? 'VIEW_PRESCRIPTION' : 'VIEW_PRESCRIPTION_PARTIAL';
  }
  if (appointment) return 'APPOINTMENT_AVAILABLE';
  // Reached when the basket holds nothing that needs a prescription and no appointment fits.
  if (medicines.length === 0) return 'BOOK_APPOINTMENT_PSEUDO_RX';
  // A doctor who knows the patient needs no call.
  return prescribed ? 'INSTANT_RX' : 'BOOK_APPOINTMENT';
}

/** Whether the customer's cart needs a doctor's call, in the form of the checkout and in that of the cart. */
export const prescriptionChecks: Feature = (site) => {
  const { api, shared } = site;
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);
  const { catalogue, cartOf } = cartsOf(site);

  function check(c: Context, customer: Person, fields: readonly string[]) {
    const products = [...catalogue.values()];
    const { basket } = cartOf(c);
    // Goes through the catalogue and not the basket, so the list holds each product once. Three
    // packs of one medicine still count as one, which `cardTypeOf` relies on when it compares the
    // length with 1.
    const medicines = products.filter(({ isRx, sku }) => isRx && basket.has(sku));
    // One shared category is enough for an appointment to count, and the first that fits is taken.
    const appointment = appointments.of(customer.id).find((it) => it.categories.some((one) => fields.includes(one)));
    const cardType = cardTypeOf(medicines, prescribedFor(customer, products), appointment);

    const [icon, text, texts] = CARDS[cardType];
    // The empty object lets the destructuring work without an appointment; the four names are then
    // undefined.
    const { date, slot: time, immediate, language } = appointment ?? {};
    const appointmentDetails = appointment ? { date, time, immediate, language } : {};
    return {
      prescriptionAvailable: cardType === 'VIEW_PRESCRIPTION',
      iaAvailable: appointments.desk.isInstantCallOn,
      scheduledAppointAvailable: Boolean(appointment),
      appointmentDetails,
      cardType,
      cardData: {
        ...texts,
        appointmentDetails,
        callout: { text, icon: `${new URL(c.req.url).origin}/images/icons/${icon}.svg` },
      } satisfies Sent<typeof cardData>,
    };
  }

  // Turns the list of dates into nested objects, from the id of a date to a time to its slots, so
  // that a client can look a slot up without searching.
  const slotMap = () =>
    Object.fromEntries(
      appointments
        .freeDates()
        .map(({ id, times }) => [id, Object.fromEntries(times.map(({ time, data }) => [time, data.slots]))]),
    );

  // The values are functions, so the free slots are read anew for each request and not once at
  // start.
  const SLOTS_BY_PATH = {
    '/consult/check-prescription': () => ({ data: appointments.freeDates() }),
    '/consult/v2/check-prescription': slotMap,
  };
  for (const [path, slots] of Object.entries(SLOTS_BY_PATH)) {
    api.post(path, customers.only, record, (c) => {
      const fields = fieldsIn(c.req.valid('json').categories);
      if (!fields) return refuse(c, 400, NO_CATEGORY);
      return ok(c, { ...check(c, c.get('customer'), fields), availableSlots: slots() });
    });
  }
};
