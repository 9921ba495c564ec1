import { equal } from 'node:assert/strict';

import { MEERA, ONE_TIME_PASSWORD } from '../../../backend/data/people.ts';
import { type Customer, journey } from '../../journey.ts';

/** A link to the customer's contacts, by way of the login. */
const CONTACTS = '/?isGeneric=true&targetRoute=AuthCheck&target=ContactSync&previousScreen=Message';
const ON_THE_PAGE = 'See what they order';

const type = ({ page }: Customer, field: string, text: string) =>
  page.getByTestId(field).filter({ visible: true }).fill(text);

async function logIn(customer: Customer, phoneNumber: string): Promise<void> {
  await customer.see('Enter Your Phone Number');
  await type(customer, 'phoneNumber', phoneNumber);
  await customer.tap('Get OTP');
  await customer.see(`OTP Sent to ${phoneNumber}`);
  await type(customer, 'otp', ONE_TIME_PASSWORD);
}

/** Which screen the page was asked for from. */
async function watchContactsPage({ page }: Customer): Promise<string | null> {
  const request = await page.waitForRequest(/\/user\/synced-contacts-page/);
  return new URL(request.url()).searchParams.get('sourceScreen');
}

journey('somebody new signs up on the way to their contacts', async (customer) => {
  const { open, see, tap } = customer;
  await open('ZV');
  await tap('Friends');
  await see('Enter Your Phone Number');
  await type(customer, 'phoneNumber', '5000000001');
  await see('Enter valid phone number');
  await type(customer, 'phoneNumber', '+91 90000 00001');
  await tap('Get OTP');

  await see('Enter Your Details');
  await type(customer, 'firstName', 'Arjun');
  await type(customer, 'lastName', 'Rao');
  await type(customer, 'email', 'arjun.rao@example.com');
  await tap('Proceed');
  await see('OTP Sent to 9000000001');
  const [cameFrom] = await Promise.all([watchContactsPage(customer), type(customer, 'otp', ONE_TIME_PASSWORD)]);
  await see(ON_THE_PAGE);
  equal(cameFrom, 'Home');
  await tap('Back');
  await see('Hi Arjun');
});

journey('a customer follows a link through the login, and goes on home', async (customer) => {
  const { open, see, tap } = customer;
  await open('ZV', CONTACTS);
  const [cameFrom] = await Promise.all([watchContactsPage(customer), logIn(customer, MEERA.phoneNumber)]);
  await see(ON_THE_PAGE);
  equal(cameFrom, 'Message');
  await tap('Back');
  await see('Hi Meera');
});

journey('a wrong password is refused until the right one comes', async (customer) => {
  const { open, see, tap } = customer;
  await open('ZV', CONTACTS);
  await see('Enter Your Phone Number');
  await type(customer, 'phoneNumber', MEERA.phoneNumber);
  await tap('Get OTP');
  await see('Verify your number');
  // The back end refuses the first by HTTP 400 and the second by HTTP 200.
  for (const otp of ['4321', '4322']) {
    await type(customer, 'otp', otp);
    await see('This OTP is not right. Please check it and try again.');
  }
  await type(customer, 'otp', ONE_TIME_PASSWORD);
  await see(ON_THE_PAGE);
});

journey('who is logged out by a lapsed login is back where they were after the next one', async (customer) => {
  const { backend, open, see } = customer;
  await open('ZV', CONTACTS);
  await logIn(customer, MEERA.phoneNumber);
  await see(ON_THE_PAGE);

  const { configure, faults } = await backend('ZV');
  configure({ unAuthorizedRegex: '^user/synced' });
  faults.set({ path: '/portal/user/synced-contacts*', kind: 'unauthorised' });
  await open('ZV', CONTACTS);
  await see('Please login again.');
  await see('Enter Your Phone Number');
  faults.clear();
  await logIn(customer, MEERA.phoneNumber);
  await see(ON_THE_PAGE);
});

journey('a guest’s basket is still there after the login', async (customer) => {
  const { open, see, tap } = customer;
  await open('ZV');
  await tap('Add To Cart');
  await tap('Cart, 1');
  await open('ZV', CONTACTS);
  await logIn(customer, MEERA.phoneNumber);
  await see(ON_THE_PAGE);
  await tap('Back');
  await see('Hi Meera');
  await tap('Cart, 1');
});
