/*
 * Has a customer book a consultation through the app's own screens, on a phone that is played. The
 * stories share the path through the doctor's questions and differ in what surrounds it: a slow
 * back end, native modules that stay silent, a chat that can't be reached, or a doctor who calls.
 * Time passes only on the phone's clock, so long waits are asked for outright. Results are read
 * from the screen, from the back end's ledger and from what the kits heard.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { mapValues, pickBy } from 'es-toolkit';

import { MEERA } from '../../../backend/data/people.ts';
import { MEERAS_PATIENTS } from '../../../backend/features/second-opinion/booking/patientRecords.ts';
import { PUPPET_DOCTOR } from '../../../testing/consultations.ts';
import type { PhoneCustomer } from '../customer.ts';
import type { Phone } from '../phone.ts';
import { passLogin } from '../shopping.ts';
import { story } from '../story.ts';

/** Milliseconds. */
const UNTIL_ACCEPTED = 150_000;

/**
 * Entries of the ledger that aren't completed don't count as paid.
 */
const countPaid = ({ backend }: Phone) =>
  backend.ledger().filter(({ kind, isCompleted }) => kind === 'consultation' && isCompleted).length;

/**
 * A guest has to log in right after "Consult Now", so the login is handed in. Whoever is logged in
 * already leaves it out, and the questions follow at once.
 */
async function chooseDoctor({ see, tap }: PhoneCustomer, logIn?: () => Promise<void>): Promise<void> {
  await tap('Consult Now');
  await logIn?.();
  await tap('Nutrition');
  await tap('Next');
  await tap('English');
  await tap('Continue');
  await see('Selected');
  await tap('Submit');
}

async function consult(customer: PhoneCustomer): Promise<void> {
  const { goTo, logIn, phone, see, tap, type } = customer;
  await see('Doctors');
  // The ledger may hold consultations from the start, so only the difference counts.
  const before = countPaid(phone);
  await logIn(MEERA.phoneNumber);
  await goTo('SecondOpinion', { screen: 'experts' });
  await chooseDoctor(customer);
  await tap(/^Pay ₹/);
  await see(/^Dr\. .* joined$/);
  await type('Type a message', 'My scalp itches');
  await tap('Send');
  await see('My scalp itches');
  // Exactly one more: a payment booked twice would fail here as well as a missing one.
  equal(countPaid(phone), before + 1);
}

/** Without those that React Native only makes at their first use. */
const globalsInUse = ({ script }: Phone): Record<string, unknown> =>
  pickBy(
    mapValues(Object.getOwnPropertyDescriptors(script.globals), ({ value }) => value),
    (value) => value !== undefined,
  );

/** Whoever left at once would pay without seeing what for. */
async function leaveBooking({ goTo, logIn, phone, pressBack, see, tap }: PhoneCustomer): Promise<void> {
  const isAndroid = phone.device.platform === 'android';
  await logIn(MEERA.phoneNumber);
  await goTo('SecondOpinion', { screen: 'experts' });
  await see('Consult Now');
  // Set only once the experts' page is there, which would otherwise be slow too. The 30 seconds
  // outlast the 11 that pass below, so the booking is still waiting for its answer when it is
  // left.
  phone.backend.faults.set({ path: '/*', kind: 'slow', delay: 30_000 });
  await goTo('SONewConsultation', { doctorId: PUPPET_DOCTOR, patientId: MEERAS_PATIENTS[0].id, fixedPrice: 99 });
  await phone.clock.pass(2000);
  // Two seconds in, the back key has to be refused. Nine seconds later the same key, or the button
  // on an iPhone, leads back.
  if (isAndroid) equal(await pressBack(), false);
  await phone.clock.pass(9000);
  if (isAndroid) await pressBack();
  else await tap('Back');
  await see('Consult Now');
}

story('a booking that takes long can be left, though not at once', leaveBooking);
story('a consultation is paid and answered', consult, { brand: 'YL' });
// The pattern fits the name of every call, so whatever would answer later never does.
story('a consultation on a phone that answers nothing', consult, { brand: 'YL', silent: /./ });
story(
  'a chat whose service is out of reach can be tried again, and its kits leave the phone its own globals',
  async (customer) => {
    const { followLink, phone, see, tap } = customer;
    await see('Good to see you');
    // Taken before the chat is opened, to be compared with what stands after it failed.
    const own = globalsInUse(phone);
    await followLink('zorvan://open?isGeneric=true&targetRoute=SecondOpinion&screen=experts');
    await chooseDoctor(customer, () => passLogin(customer, MEERA.phoneNumber));
    await tap(/^Pay ₹/);
    await see('Try again');
    const present = globalsInUse(phone);
    // Goes through the names that were there before, so a kit may add globals but not replace or
    // remove one.
    deepEqual(
      Object.keys(own).filter((name) => !Object.is(own[name], present[name])),
      [],
    );
  },
  { hasKits: true },
);
story(
  "a doctor's call leaves the phone's sound as it was, and no notification",
  async (customer) => {
    const { followLink, phone, see, tap } = customer;
    await see('Good to see you');
    await followLink('zorvan://open?isGeneric=true&targetRoute=SecondOpinion&screen=experts');
    await chooseDoctor(customer, () => passLogin(customer, MEERA.phoneNumber));
    await tap(/^Pay ₹/);
    // The doctor can only call once the session is active, so the wait for it comes first.
    await phone.clock.pass(UNTIL_ACCEPTED);
    await see('Session active');
    phone.chat.call();
    await tap('Accept Consultation');
    await tap('End call');
    await phone.clock.pass(2000);
    // The whole list is compared, in order: any further word to the calls' kit, such as one for a
    // notification, fails the story.
    deepEqual(
      phone.heard.filter(([service]) => service === 'calls'),
      [
        ['calls', 'setMode', 0],
        ['calls', 'stopService'],
      ],
    );
  },
  { hasKits: true, hasChat: true, platforms: ['android'] },
);
