import { deepEqual, equal } from 'node:assert/strict';

import { KNOWN_TO_PARTNER } from '../../../backend/data/addresses.ts';
import { prescribedPlans } from '../../../backend/data/consulting/prescribedPlans.ts';
import { ISHA, MEERA, ROHAN } from '../../../backend/data/people.ts';
import { type Customer, journey } from '../../journey.ts';
import { passLogin } from '../../login.ts';
import { pressTwice } from '../../paying.ts';
import { watchBodies } from '../../requests.ts';

const [HERS, TARAS] = prescribedPlans('ZV');

async function answerLogin(customer: Customer, phoneNumber: string): Promise<void> {
  await customer.see('Enter Your Phone Number');
  await passLogin(customer, phoneNumber);
}

journey(
  'plan cart: a guest’s link leads through the login to her prescription, and to nobody else’s',
  async (customer) => {
    const { backend, goTo, open, page, see, tap } = customer;
    const [medicine] = HERS!.products;
    await open('ZV', '/rx-cart?token=rx-1001');
    await answerLogin(customer, MEERA.phoneNumber);
    await see('Dr. Ananya Rao');
    await tap('View complete prescription');
    for (const { title } of HERS!.products) await page.getByTestId('modal').getByText(title).waitFor();
    await tap('Close');

    const line = page.getByTestId('planProduct').filter({ hasText: medicine!.title });
    await line.getByLabel('decrementValue').click();
    await see('Your plan is incomplete');
    (await backend('ZV')).faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'failing', times: 1 });
    await Promise.all([page.waitForResponse((it) => it.status() >= 500), tap(`Add ${medicine!.title}`)]);
    // The button takes the second press only if it has stayed.
    await tap(`Add ${medicine!.title}`);
    await see('100%');

    await tap('Back');
    await see('Shop');
    await goTo('RxCartInterstitial', { scheduleToken: TARAS!.scheduleToken });
    await see('No prescription exists for this user');
    await see(medicine!.title);
    const names = await page.getByTestId('cartProductName').allTextContents();
    deepEqual(
      TARAS!.products.filter(({ title }) => names.includes(title)),
      [],
    );
  },
);

journey('plan cart: the partner’s saved addresses lead to one payment page', async (customer) => {
  const { goTo, logIn, open, page, see, tap } = customer;
  const openings = watchBodies(page, '/checkout/payment-page');
  await open('ZV');
  // Where "Place Order" leads depends on the address book.
  await Promise.all([
    page.waitForResponse(/address\/V2\?/),
    logIn({ phoneNumber: KNOWN_TO_PARTNER, firstName: 'Kabir', lastName: 'Shah' }).then(() =>
      goTo('FormCart', { products: { ZV1001: 1 } }),
    ),
  ]);
  await tap('Place Order');
  await see('Saved Addresses:');
  await see('Delivery to Mumbai in 2 to 4 days');
  await pressTwice(page.getByTestId('modal').getByRole('button', { name: 'Proceed' }));
  await see('Deliver to Kabir, 400050');
  await tap('Back');
  await see('Your plan is complete');
  equal(openings.length, 1);
});

journey(
  'plan cart: links to the photos wait for the login, and one to a form opens its page once',
  async (customer) => {
    const { goTo, logOut, open, page, see } = customer;
    await open('ZV', '/upload-image?schedule_token=any');
    await answerLogin(customer, ISHA.phoneNumber);
    await page.getByLabel('uploadImageTile').filter({ visible: true }).first().waitFor();
    await logOut();

    let openings = 0;
    page.on('request', (request) => (openings += Number(new URL(request.url()).pathname === '/privacy-policy')));
    const formURL = new URL('/privacy-policy', page.url()).href;
    const link = new URLSearchParams({ 'wellness-assessment-form': 'true', formURL, action: 'WEB_VIEW' });
    await open('ZV', `/?_branch_referrer=1&${link}`);
    await page.frameLocator('iframe').getByRole('heading').first().waitFor();
    await goTo('UploadImageInterstitial');
    await answerLogin(customer, ROHAN.phoneNumber);
    await see('Please book an appointment first');
    equal(openings, 1);
  },
);
