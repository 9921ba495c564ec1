import { equal, ok } from 'node:assert/strict';
import { text } from 'node:stream/consumers';

import { ISHA } from '../../../backend/data/people.ts';
import { PRODUCTS } from '../../../backend/data/products.ts';
import { type Customer, journey } from '../../journey.ts';

const MEDICINE = PRODUCTS.ZV.find(({ isRx }) => isRx)!;

/** What the alert says that follows the press. */
async function alertAfter({ page, tap }: Customer, button: string): Promise<string> {
  const closed = page.waitForEvent('dialog').then((alert) => alert.accept().then(() => alert.message()));
  return (await Promise.all([closed, tap(button)]))[0];
}

async function download(customer: Customer, button: string): Promise<string> {
  // A browser without a viewer of its own also downloads what the frame is to show.
  const saved = customer.page.waitForEvent('download', (it) => /^Prescription_\d+\.pdf$/.test(it.suggestedFilename()));
  const [file, alert] = await Promise.all([saved, alertAfter(customer, button)]);
  equal(alert, 'Prescription Downloaded Successfully.');
  return text(await file.createReadStream());
}

journey(
  'a prescription is read and downloaded in the cart, and the viewer tells of a missing file',
  async (customer) => {
    const { goTo, logIn, open, page, see, tap } = customer;
    await open('ZV');
    await logIn(ISHA.phoneNumber);
    await goTo('ATCInterstitial', { products: { [MEDICINE.urlKey]: 1 } });
    await tap('View');
    await page.getByTestId('modal').getByText(MEDICINE.title).waitFor();
    const file = await download(customer, 'Download the prescription');
    ok(file.startsWith('%PDF-') && file.includes('Isha Kapoor'));

    await goTo('Gallery');
    await tap('Doctors');
    equal(await alertAfter(customer, 'View a missing file'), 'Error Loading Pdf');
    await see('Download as PDF');
    equal(await alertAfter(customer, 'Download as PDF'), 'Error in downloading prescription');
    await tap('View a prescription');
    await page.getByTestId('pdfView').waitFor();
    await download(customer, 'Download as PDF');
  },
);
