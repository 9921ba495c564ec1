/*
 * Plays two checkouts in a browser against the test back end: one whose payment page request
 * fails, and one that a guest starts from links. The first counts the requests for the payment
 * page across each press, then checks what the browser still holds after logout. The second
 * carries one cart from a link through login to payment. Faults are set before the step that meets
 * them, and watchers start before the step they observe.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { MEERA, ONE_TIME_PASSWORD } from '../../../backend/data/people.ts';
import { type Customer, journey, watchFor } from '../../journey.ts';
import { watchBodies } from '../../requests.ts';
import { findTraces } from '../../traces.ts';

const PAYMENT_PAGE = '/portal/checkout/payment-page';
const FAILURE = 'Oops! Lost your way?';

const seePaymentPage = ({ page }: Customer) => page.getByTestId('section-WALLETS').waitFor();

journey('a checkout whose payment page can’t be had says so, and asks again when told to', async (customer) => {
  const { backend, goTo, logIn, logOut, open, page, see, tap } = customer;
  const requests = watchBodies(page, PAYMENT_PAGE);
  const { faults } = await backend('YL');
  faults.set({ path: PAYMENT_PAGE, kind: 'failing' });
  await open('YL');
  await logIn(MEERA.phoneNumber);
  await goTo('ATCInterstitial', { products: { YL1001: 1 } });
  await tap('Place Order');
  await see(FAILURE);
  equal(requests.length, 1);
  await tap('Back');

  await tap('Place Order');
  await see(FAILURE);
  faults.clear();
  await tap('Refresh');
  await seePaymentPage(customer);
  // One request for each press: the first Place Order, the second after Back, and Refresh. A
  // failure kept from the first try would leave fewer, an automatic retry more.
  equal(requests.length, 3);

  const herMeans = ['4111-XXXXXXXX-1111', 'tkn_wlt_simpl'];
  // The search must find something while she is logged in. Otherwise the empty result after logout
  // would prove nothing.
  ok((await findTraces(page, herMeans)).length > 0, 'The app keeps cards where the search finds none');
  await logOut();
  deepEqual(await findTraces(page, herMeans), []);
});

journey('a guest fills the cart by one link, and another leads through the login to the payment', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  await open('ZV');
  await see('Good to see you');
  const [filled] = await Promise.all([
    page.waitForResponse(/\/cart\/multi-product-atc/),
    open('ZV', '/?add-to-cart=ZV1001,ZV1002&quantity=2,3&coupon=CARE10'),
  ]);
  const { data: cart } = await filled.json();
  // The link's quantities pair with its products by position: 2 of ZV1001 and 3 of ZV1002 make 5
  // items.
  deepEqual([cart.totalItems, cart.appliedDiscount.discount.coupon], [5, { isApplied: true, value: 'CARE10' }]);
  await see("'CARE10' applied");
  // The cart's id has to be in storage before the next link opens, since the checkout there
  // continues with this cart.
  await page.waitForFunction((id) => Object.values<string>(localStorage).includes(id), cart.id);

  // While her addresses are on their way, she must not be taken for somebody without any.
  (await backend('ZV')).faults.set({ path: '/portal/address/V2', kind: 'slow', delay: 500 });
  await open('ZV', '/?_branch_referrer=x&checkout=true');
  await see('Enter Your Phone Number');
  await page.getByTestId('phoneNumber').fill(MEERA.phoneNumber);
  await tap('Get OTP');
  const hasSeenAddressForm = await watchFor(page, 'Add New Address');
  await page.getByTestId('otp').filter({ visible: true }).fill(ONE_TIME_PASSWORD);
  await seePaymentPage(customer);
  equal(await hasSeenAddressForm(), false);

  await tap('Back');
  await see('Hi Meera');
});
