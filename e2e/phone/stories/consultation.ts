import { equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import type { PhoneCustomer } from '../customer.ts';
import type { Phone } from '../phone.ts';
import { story } from '../story.ts';

const countPaid = ({ backend }: Phone) =>
  backend.ledger().filter(({ kind, isCompleted }) => kind === 'consultation' && isCompleted).length;

async function consult({ goTo, logIn, phone, see, tap, type }: PhoneCustomer): Promise<void> {
  await see('Doctors');
  const before = countPaid(phone);
  await logIn(MEERA.phoneNumber);
  await goTo('SecondOpinion', { screen: 'experts' });
  await tap('Consult Now');
  await tap('Nutrition');
  await tap('Next');
  await tap('English');
  await tap('Continue');
  await tap('Submit');
  await tap(/^Pay ₹/);
  await see(/^Dr\. .* joined$/);
  await type('Type a message', 'My scalp itches');
  await tap('Send');
  await see('My scalp itches');
  equal(countPaid(phone), before + 1);
}

story('a consultation is paid and answered', consult, { brand: 'YL' });
story('a consultation on a phone that answers nothing the first time', consult, { brand: 'YL', silent: /./ });
