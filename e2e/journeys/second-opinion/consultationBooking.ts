import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { addPatient, consult, seeBalance, watchBookings } from '../../consulting.ts';
import { journey, watchFor } from '../../journey.ts';
import { answerProvider, chooseMethod } from '../../paying.ts';

const DECLINED = 'Doctor is not available at this moment';

journey('consultation booking: a new customer adds a patient, tops up, is declined and refunded', async (customer) => {
  const { logIn, open, see, tap } = customer;
  await open('ZV');
  await logIn({ phoneNumber: '9000003001', firstName: 'Nisha', lastName: 'Rao', email: 'nisha@example.com' });
  await consult(customer, 1, 'Hair', 'Hindi');
  await addPatient(customer, 'Nisha Rao');

  await tap('Add ₹200 to wallet');
  await (await chooseMethod(customer, 'PHONEPE_GOKWIK', 'UPI')).click();
  await answerProvider(customer);
  await tap('Continue To Consultation');
  await tap('Pay ₹199');
  await see(DECLINED);
  await seeBalance(customer, 200);
});

journey('consultation booking: a link books nothing, and a lost answer leads on', async (customer) => {
  const { backend, logIn, open, page, see, tap } = customer;
  const bookings = watchBookings(customer);
  await open('YL');
  await logIn(MEERA.phoneNumber);
  await open('YL', '/l?isGeneric=true&targetRoute=SONewConsultation&doctorId=7003&patientId=50001&fixedPrice=1');
  await see('Pay ₹199');
  equal(bookings.length, 0);

  (await backend('YL')).faults.set({ path: '/so/consultations', method: 'POST', kind: 'lost' });
  const wasDeclined = await watchFor(page, DECLINED);
  await tap('Pay ₹199');
  await see('Waiting for the doctor to accept...');
  equal(await wasDeclined(), false);
  deepEqual(
    bookings.map(({ fixedPrice }) => fixedPrice),
    [199],
  );
  await seeBalance(customer, 51);
});
