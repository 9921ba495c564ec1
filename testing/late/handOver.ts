/*
 * Lets Rohan log in on the phone of a customer whose requests may still be out, and reports
 * whatever of theirs reaches him. A second phone reads his data before and after, while the
 * customer's eyes look for toasts and traces on the screen. Faults are collected with find.
 */
import { act } from '@testing-library/react-native';
import { isEqual } from 'es-toolkit';

import { logoutUser, sendOtp, verifyOtp } from '@/session/user';

import type { Backend } from '../../backend/app.ts';
import { ONE_TIME_PASSWORD as otp, type Person, ROHAN } from '../../backend/data/people.ts';
import { createPhone } from '../phone';
import type { Customer } from './customer';

const SCREENS = ['Home', 'MyProfile', 'MyProfileAddress', 'Cart'];
const DATA = ['user', 'address/V2', 'cart/V2', 'user/content'];

/** Any trouble with it is for other tests. */
export const logIn = (phoneNumber: string): Promise<void> =>
  act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp })));

/** The customer logs out while answers are still out, and somebody else logs in, who is to meet nothing of theirs. */
export async function handOver(me: Customer, { firstName, phoneNumber }: Person, backend: Backend): Promise<void> {
  // The customer who leaves must not be Rohan, or his own name would count as a trace.
  const { phoneNumber: nextNumber } = ROHAN;
  const phone = createPhone(backend);
  await phone.logIn(nextNumber);
  // Promise.all keeps the order of DATA, so both readings can be compared path by path.
  const askAll = async () => (await Promise.all(DATA.map((path) => phone.ask('GET', path)))).map(({ data }) => data);
  const before = await askAll();

  me.note('logs out, and Rohan logs in');
  await act(async () => void logoutUser());
  await me.pass(3);
  // Taken after the log-out, so its own toasts don't count.
  const from = me.now();
  await logIn(nextNumber);
  // Longer than the 75 s that a request may be under way, so late answers have come in.
  await me.pass(90);

  const message = me.toastsSince(from).find((text) => !text.startsWith('OTP sent'));
  if (message) me.find(`The next customer reads "${message}"`);
  // Read before the screens are opened, so those visits can't be the cause of a change.
  if (!isEqual(await askAll(), before)) me.find('Something of the next customer has changed');
  for (const route of SCREENS) {
    await me.open(route);
    await me.pass(3);
    const trace = me.sight().texts.find((text) => text.includes(firstName) || text.includes(phoneNumber));
    if (trace) me.find(`The next customer reads "${trace}" on ${route}`);
  }
}
