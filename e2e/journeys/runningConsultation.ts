import { equal } from 'node:assert/strict';

import { MEERA, ROHAN } from '../../backend/data/people.ts';
import { bookForMeera } from '../../testing/consultations.ts';
import { type Customer, journey } from '../journey.ts';
import { pressTwice } from '../paying.ts';

/** Meera has booked the doctor whom the journey plays, and waits for her. */
async function waiting({ backend, goTo, logIn, open, see, tap }: Customer) {
  const booked = await bookForMeera(await backend('ZV'));
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('SecondOpinion', { screen: 'chat' });
  await tap('Dr. Kavita Iyer');
  await see('Waiting for the doctor to accept...');
  return booked;
}

journey('running consultation: she chats, declines a call, takes one, ends, rates and downloads', async (customer) => {
  const { backend, page, see, tap } = customer;
  await page.clock.install();
  const { doctor } = await waiting(customer);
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
  await tap('Submit');
  await see('Thank you for rating');
  await page.keyboard.press('Escape');
  await page.getByTestId('modal').waitFor({ state: 'hidden' });
  await tap('Download');
  await see('Prescription Downloaded Successfully.');
});

journey(
  'running consultation: she withdraws with feedback, and the next customer gets none of it',
  async (customer) => {
    const { goTo, logIn, logOut, page, see, tap } = customer;
    const { consultationId } = await waiting(customer);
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
