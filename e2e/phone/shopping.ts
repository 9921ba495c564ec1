import { SAMPLE_CARDS } from '../../backend/data/paying/cards.ts';
import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { PhoneCustomer } from './customer.ts';

/** Goes through the login's own screens with a number that is known. */
export async function passLogin({ tap, type }: PhoneCustomer, phoneNumber: string): Promise<void> {
  await type('phoneNumber', phoneNumber);
  await tap('Get OTP');
  await type('otp', ONE_TIME_PASSWORD);
}

/** On the payment page. */
export async function payByCard({ tap, type }: PhoneCustomer): Promise<void> {
  await tap('method-CARD');
  await tap('Enter card details');
  await type('Card number', SAMPLE_CARDS.indian);
  await type('Valid through (MM/YY)', '12/99');
  await type('CVV', '739');
  await type('Name on card', 'Meera Nair');
  await tap('pay-CARD');
}
