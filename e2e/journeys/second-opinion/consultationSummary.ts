import { deepEqual, ok } from 'node:assert/strict';
import { text } from 'node:stream/consumers';

import { MEERA } from '../../../backend/data/people.ts';
import { type Customer, journey, seeInPassing } from '../../journey.ts';
import { answerProvider, chooseMethod } from '../../paying.ts';

/** A browser without a viewer of its own also downloads what a frame is to show, under another name. */
async function download({ page, tap }: Customer, name: RegExp): Promise<string> {
  const saved = page.waitForEvent('download', (file) => name.test(file.suggestedFilename()));
  const [file] = await Promise.all([saved, tap('Download')]);
  return text(await file.createReadStream());
}

const PDF_NAME = /^Prescription_\d+\.pdf$/;

journey('consultation summary: what is open is paid once, and the prescriptions are saved', async (customer) => {
  const { goTo, logIn, open, page, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('SecondOpinion', { screen: 'chat' });
  await tap('Complete Payment');
  await see('Pending amount');
  await tap('Pay ₹400');
  await (await chooseMethod(customer, 'PHONEPE_GOKWIK', 'UPI')).click();
  await answerProvider(customer);
  await tap('Go To Dashboard');
  await see('Let us go through your blood test together.');
  await tap('Back');
  await see('₹599');
  await page.getByText('Pending amount').waitFor({ state: 'detached' });
  ok((await download(customer, PDF_NAME)).includes('Dr. Rohan Das'));

  await tap('Back');
  await tap('Dr. Vikram Sethi');
  await page.locator('iframe').filter({ visible: true }).contentFrame().getByText('Prescription and payment').click();
  await tap('Enlarge the prescription');
  await page.getByRole('img', { name: 'Prescription, page 3' }).first().waitFor();
  ok((await download(customer, /^\d+-page-3\.svg$/)).includes('Arjun Nair'));

  // Her 250 and the top-up's 400, less the 400 that were open.
  await goTo('WalletRecharge');
  await page.getByTestId('walletBalanceAmount').getByText('₹250', { exact: true }).waitFor();
});

journey(
  'consultation summary: a session is rated, its prescription saved and its products in the cart',
  async (customer) => {
    const { goTo, logIn, open, page, see, tap } = customer;
    await open('YL');
    await logIn(MEERA.phoneNumber);
    await goTo('SecondOpinion', { screen: 'chat' });
    await tap('Dr. Ananya Rao');
    await tap('4 stars');
    await tap('Listened to me');
    await tap('Others');
    await page.getByLabel('Share your experience').fill('Very patient');
    const [request] = await Promise.all([
      page.waitForRequest((it) => it.method() === 'PATCH' && 'patientRemarks' in it.postDataJSON()),
      seeInPassing(page, () => tap('Submit'), { text: 'Thank you for rating' }),
    ]);
    deepEqual(request.postDataJSON(), {
      patientFeedback: 'Listened to me',
      patientRating: 4,
      patientRemarks: 'Very patient',
    });
    // The sheet also goes by itself, so a press might find it gone.
    await page.keyboard.press('Escape');
    await page.getByTestId('modal').waitFor({ state: 'hidden' });

    await tap('Enlarge the prescription');
    await page.getByRole('heading', { name: 'Prescription', exact: true }).waitFor();
    ok((await download(customer, PDF_NAME)).includes('Meera Nair'));
    await see('Prescription Downloaded Successfully.');
    await tap('Back');
    await tap('Add All To Cart');
    await see('Date and Seed Energy Mix');
    await see('Place Order');
  },
);
