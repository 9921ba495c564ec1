import { SAMPLE_CARDS } from '../../backend/data/paying/cards.ts';
import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { PhoneCustomer } from './customer.ts';

/** Goes through the login's own screens with a number that is known. */
export async function passLogin({ tap, type }: PhoneCustomer, phoneNumber: string): Promise<void> {
  await type('phoneNumber', phoneNumber);
  await tap('Get OTP');
  await type('otp', ONE_TIME_PASSWORD);
}

/** The same on Android, where the app reads the password from its message. The first one never comes. */
export async function passLoginByMessage({ phone, tap, type }: PhoneCustomer, phoneNumber: string): Promise<void> {
  await type('phoneNumber', phoneNumber);
  await tap('Get OTP');
  await phone.clock.pass(400_000);
  await tap('Resend OTP');
  await phone.clock.pass(1000);
  phone.inbox.receive(`Your OTP is ${ONE_TIME_PASSWORD}`);
  await phone.clock.pass(1000);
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
