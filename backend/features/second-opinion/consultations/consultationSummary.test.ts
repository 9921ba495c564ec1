/*
 * Checks who may read and settle a consultation, and what a refused settlement leaves behind. A
 * test that also fetches without the phone hands its own back end to phoneOf, so that both work on
 * the same records.
 */
import { createPhone } from '../../../../testing/phone.ts';
import { createBackend } from '../../../app.ts';
import { MEERA, ROHAN } from '../../../data/people.ts';

/**
 * This sample has 400 rupees open. Meera's wallet must hold less than that, or the settlement
 * would go through.
 */
const PARTLY_PAID = '../so/consultations/8003';

async function phoneOf({ phoneNumber }: { phoneNumber: string }, backend = createBackend({ brand: 'ZV' })) {
  const phone = createPhone(backend);
  await phone.logIn(phoneNumber);
  return phone;
}

test('a settlement that the wallet does not cover takes nothing, and the prescription stays locked', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const phone = await phoneOf(MEERA, backend);
  expect((await phone.ask('POST', `${PARTLY_PAID}/settle`)).status).toBe(402);
  expect((await phone.ask('GET', 'user')).data?.walletPoints).toBe(MEERA.walletPoints);
  const { data } = await phone.ask('GET', PARTLY_PAID);
  expect((await backend.fetch(new Request(String(data?.prescriptionPdfUrl)))).status).toBe(402);
});

test.each([
  ['POST', '/settle'],
  ['GET', '/summary'],
  ['GET', '/payment-summary'],
  ['GET', '/feedback'],
] as const)('%s %s is refused to another customer', async (method, rest) => {
  const phone = await phoneOf(ROHAN);
  expect((await phone.ask(method, PARTLY_PAID + rest)).status).toBe(404);
});

// Consultation 8002 exists, so the 404 comes from the missing login and not from a missing record.
test('the web page tells a guest nothing', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const page = await backend.fetch(new Request('http://stand.in/consultation-summary/8002'));
  expect(page.status).toBe(404);
  expect(await page.text()).not.toContain('Arjun');
});
