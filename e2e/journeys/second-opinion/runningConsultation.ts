import { deepEqual, equal } from 'node:assert/strict';

import { MEERA, ROHAN } from '../../../backend/data/people.ts';
import { bookForMeera, PUPPET_DOCTOR } from '../../../testing/consultations.ts';
import { consult, control, seeBalance, watchBookings } from '../../consulting.ts';
import { journey, seeInPassing } from '../../journey.ts';
import { pressTwice } from '../../paying.ts';

const FIRST_BOOKING = 9001;

journey('running consultation: she books once, chats, takes a call, ends, rates and downloads', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  const bookings = watchBookings(customer);
  await page.clock.install();
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  // The third expert is the doctor whom the journey plays.
  await consult(customer, 2, 'Skin', 'English');
  await see('Selected');
  await tap('Arjun Nair');
  await tap('Submit');
  await pressTwice(control(customer, 'button', 'Pay ₹199'));
  await see('Waiting for the doctor to accept...');
  const doctor = (await backend('ZV')).doctorOf(FIRST_BOOKING);
  doctor.accept();
  await see('Doctor is reading your case...');
  doctor.start();
  doctor.say('How can I help?');
  await see('How can I help?');
  await page.clock.fastForward(3000);

  (await backend('ZV')).faults.set({ path: '/chat/groups/*', method: 'POST', kind: 'failing', times: 1 });
  await page.getByLabel('Type a message').fill('My scalp itches');
  await pressTwice(page.getByRole('button', { name: 'Send', exact: true }));
  await tap('Not sent');
  await page.getByText(/^Not sent$|^Sending/).waitFor({ state: 'detached' });
  equal(await page.getByText('My scalp itches').count(), 1);

  doctor.call();
  await tap('Decline Consultation');
  await see('End Session');
  doctor.call();
  await tap('Accept Consultation');
  await tap('End call');

  await tap('End Session');
  const told = page.waitForResponse('**/so/consultations/*/end-summary');
  await Promise.all([told, tap('End session')]);
  await see('Your session has ended');
  doctor.prescribe();
  await page.clock.fastForward(5000);
  await tap('5 stars');
  await seeInPassing(page, () => tap('Submit'), { text: 'Thank you for rating' });
  await page.keyboard.press('Escape');
  await page.getByTestId('modal').waitFor({ state: 'hidden' });
  await tap('Download');
  await see('Prescription Downloaded Successfully.');

  await seeBalance(customer, 51);
  deepEqual(
    bookings.map(({ doctorId, patientId, category, language }) => [doctorId, patientId, category, language]),
    [[PUPPET_DOCTOR, 50_002, 'skin', 'English']],
  );
});

journey(
  'running consultation: she withdraws with feedback, and the next customer gets none of it',
  async (customer) => {
    const { backend, goTo, logIn, logOut, open, page, see, tap } = customer;
    const { consultationId } = await bookForMeera(await backend('ZV'));
    await open('ZV');
    await logIn(MEERA.phoneNumber);
    await goTo('SecondOpinion', { screen: 'chat' });
    await tap('Dr. Kavita Iyer');
    await see('Waiting for the doctor to accept...');
    await tap('End consultation');
    await tap('Yes');
    await tap('I booked by mistake');
    await tap('Submit');
    await see('Withdrawn');

    await Promise.all([page.waitForResponse('**/chat/logout'), logOut()]);
    await logIn(ROHAN.phoneNumber);
    await goTo('SOPatientConsultation', { consultationId });
    await see('Try again');
  },
);
