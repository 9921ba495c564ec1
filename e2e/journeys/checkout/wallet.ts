/*
 * Tops up the wallet from the places that lead there: the home screen, a product page, the coupon
 * list and the cart. Each journey logs Meera in with a balance of ₹250, pays through the provider
 * and then reads the balance, which shows both a missing bonus and a double credit. The last two
 * cover a declined and a late payment, and a page that can't load. Payments are pressed twice on
 * purpose, so the sums in the checks hold for one credit.
 */
import { equal, ok } from 'node:assert/strict';

import { SAMPLE_CARDS } from '../../../backend/data/paying/cards.ts';
import { MEERA } from '../../../backend/data/people.ts';
import { seeBalance } from '../../consulting.ts';
import { shown } from '../../fields.ts';
import { type Customer, journey } from '../../journey.ts';
import { answerProvider, chooseMethod, pressTwice } from '../../paying.ts';
import { scrollTo } from '../../scrolling.ts';

async function startAsMeera(customer: Customer): Promise<void> {
  await customer.open('ZV');
  await customer.logIn(MEERA.phoneNumber);
}

const pressPhonePe = async (customer: Customer) => pressTwice(await chooseMethod(customer, 'PHONEPE_GOKWIK', 'UPI'));

journey('wallet: a top-up by PhonePe is credited with its bonus, and leaves the cart alone', async (customer) => {
  const { goTo, page, see, tap } = customer;
  await startAsMeera(customer);
  await goTo('ATCInterstitial', { products: { ZV1006: 2 } });
  await see('Place Order');
  await tap('Back');
  await tap(/^Wallet/);
  // The amount with its 5% bonus: 1000 gives 1050, and 1200 below gives 1260.
  await see('₹1050');
  const field = shown(customer, 'inputText');
  equal(await field.inputValue(), '1000');
  await tap('+ ₹200');
  await see('₹1260');
  equal(await field.inputValue(), '1200');
  // One rupee above the limit, which must both show the message and disable the button.
  await field.fill('10001');
  await see('Entered amount should be less than or equals to 10000');
  ok(await page.getByRole('button', { name: 'Proceed To Pay' }).isDisabled());

  await field.fill('1200');
  await tap('Proceed To Pay');
  await pressPhonePe(customer);
  await see('Amount: ₹1200');
  await answerProvider(customer);
  for (const line of [/^Transaction Id: ZV\d+$/, '₹1200', '+ 60(Bonus)', 'Added Successfully']) await see(line);
  await tap('Go To Dashboard');
  await see('Hi Meera');
  await tap(/^Wallet/);
  // 250 + 1200 + 60 = 1510. A second credit would show 2,770.
  await see('1,510');
  await see('View transactions');
  await tap('Back');
  // The label carries the number of items, so the two products are still in the cart after the
  // top-up.
  await tap('Cart, 2');
  await see('Use ₹1,510 of your wallet');
});

journey('wallet: a typed amount selects its option, and a top-up by EMI card is credited once', async (customer) => {
  const { open, page, see, tap } = customer;
  await startAsMeera(customer);
  await open('ZV', '/product/onion-shampoo');
  await see('Comes in a plain parcel');
  await scrollTo(page, 'Recharge wallet');
  await tap('Recharge wallet');
  const field = shown(customer, 'inputText');
  await field.fill('5000');
  await page.getByRole('radio', { name: '₹5000', checked: true }).waitFor();
  await see('No Cost EMI');
  // ₹2999 and ₹3000 are the two sides of the limit for No Cost EMI. It was seen at 5000 first, so
  // its disappearance comes from the amount.
  await field.fill('2999');
  await page.getByText('No Cost EMI', { exact: true }).waitFor({ state: 'detached' });
  await field.fill('3000');
  await tap('No Cost EMI');

  await tap('Select your bank');
  await tap('HDFC Bank');
  await tap('Select');
  await page.getByText('Select Bank').waitFor({ state: 'detached' });
  // Types key by key, as a customer does, where fill would set the whole value at once. The expiry
  // is typed as four digits without the slash.
  await page.getByLabel('Card number').pressSequentially(SAMPLE_CARDS.emi);
  await page.getByLabel('Valid through (MM/YY)').pressSequentially('1299');
  await page.getByLabel('CVV', { exact: true }).fill('739');
  await page.getByLabel('Name on card').fill('Meera Nair');
  await shown(customer, 'pay-NO_COST_EMI').dblclick();
  await answerProvider(customer);
  await see('Hi Meera');
  // This screen doesn't ask for the balance: the one that was paid on has.
  await tap(/^Wallet/);
  // 250 + 3000 + the 5% bonus of 150 = 3400, although the pay button was double-clicked.
  await see('3,400');
});

journey("wallet: the coupon list's top-up leads on to the checkout, which offers the new balance", async (customer) => {
  const { goTo, see, tap } = customer;
  await startAsMeera(customer);
  await goTo('ATCInterstitial', { products: { ZV1006: 2 } });
  await tap('Apply Coupon');
  await tap('Add Money WALLET50');
  await pressPhonePe(customer);
  await answerProvider(customer);
  await tap('Go To Checkout');
  await see('Your wallet');
  // 250 + 1000 + a bonus of 50 makes 1300. The pattern accepts the sum with or without a space and
  // a comma, as screens write it differently.
  await see(/₹ ?1,?300/);
  await goTo('Home');
  await see('Hi Meera');
  await see('1,300');
});

journey("wallet: the cart's recharge sheet reaches the payment screen with its amount", async (customer) => {
  const { goTo, page, see, tap } = customer;
  await startAsMeera(customer);
  await goTo('ATCInterstitial', { products: { ZV1006: 2 } });
  await tap('Add Money');
  await tap('₹5000');
  await page
    .getByRole('dialog')
    .getByText(/^Add Money/)
    .click();
  await see('₹5,500');
  // The pay button itself has to name ₹5000, which shows that the choice from the sheet arrived
  // and not the default amount.
  await (await chooseMethod(customer, 'PHONEPE_GOKWIK', 'UPI')).getByText('Pay ₹5000').waitFor();
});

journey(
  'wallet: a declined top-up leaves the balance, and a late one is credited once after a reload',
  async (customer) => {
    const { goTo, open, page, see, tap } = customer;
    await startAsMeera(customer);
    await goTo('WalletInternal');
    await see('₹1050');
    await tap('Proceed To Pay');
    await pressPhonePe(customer);
    await answerProvider(customer, 'Decline');
    await see('Your Payment has failed!');
    await tap('Retry Payment');
    await see('Best offers for you');
    // Still the ₹250 from the start, so the declined payment added neither money nor bonus.
    await seeBalance(customer, 250);

    await tap('Add Money');
    await pressPhonePe(customer);
    // The page is reloaded after the provider's outcome has been answered. The credit then has to
    // be noticed by an app that no longer remembers the payment screen.
    await Promise.all([page.waitForResponse(/gateway\/outcomes/), answerProvider(customer, 'Pay late')]);
    await open('ZV');
    await page.getByText('₹2000 + ₹100 bonus added to your wallet').waitFor({ timeout: 40_000 });
    // 250 + 2000 + 100 = 2350, credited once in spite of two presses and a reload.
    await seeBalance(customer, 2350);
  },
);

journey('wallet: a top-up page that fails says so, and its back button works', async (customer) => {
  const { backend, goTo, see, tap } = customer;
  await startAsMeera(customer);
  // Set without a number of times, so the fault still holds for the second screen of the loop.
  (await backend('ZV')).faults.set({ path: '/portal/wallet/get-digital-wallet-json', kind: 'failing' });
  for (const screen of ['WalletInternal', 'WalletRecharge']) {
    await goTo(screen);
    await see('Sorry, Something went wrong!');
    await tap('Back');
    await see('Hi Meera');
  }
});
