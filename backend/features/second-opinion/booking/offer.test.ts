import { createPhone } from '../../../../testing/phone.ts';
import { createBackend } from '../../../app.ts';
import { MEERA, ROHAN } from '../../../data/people.ts';

const so = (path: string) => `../so/${path}`;
const HERS = { doctorId: 7003, patientId: 50_001 };
const OFFER = so('payment-options?doctorId=7003&patientId=50001');

async function phones() {
  const backend = createBackend({ brand: 'ZV' });
  const [meera, rohan, guest] = [createPhone(backend), createPhone(backend), createPhone(backend)];
  await meera.logIn(MEERA.phoneNumber);
  await rohan.logIn(ROHAN.phoneNumber);
  return { meera, rohan, guest };
}

test('only what the wallet covers is offered', async () => {
  const { meera } = await phones();
  for (const offer of [
    { priceOptions: { options: [{ title: '₹99' }, { title: '₹199', default: true }] } },
    { priceOptions: { options: [{ title: '₹99', default: true }] } },
    { walletOptions: { amount: '₹52' } },
  ]) {
    expect((await meera.ask('GET', OFFER)).data).toMatchObject(offer);
    await meera.ask('POST', so('consultations'), { ...HERS, fixedPrice: 99 });
  }
});

test("nobody else reaches a customer's patients or consultations", async () => {
  const { meera, rohan, guest } = await phones();
  const { data } = await meera.ask('POST', so('consultations'), { ...HERS, fixedPrice: 99 });
  const edit = { id: HERS.patientId, name: 'Nobody', gender: 'other', age: 1, weight: 9 };
  expect((await rohan.ask('GET', OFFER)).status).toBe(404);
  expect((await rohan.ask('GET', so('patients'))).data).toEqual([]);
  expect((await rohan.ask('POST', so('patients'), edit)).status).toBe(404);
  expect(
    (await rohan.ask('POST', so(`consultations/${Number(data?.consultationId)}/rating`), { rating: 1 })).status,
  ).toBe(404);
  for (const other of [rohan, guest]) {
    const list = await other.ask('GET', so(`consultations?userId=${MEERA.id}`));
    expect(list.data).toEqual({ groupedConsultations: { active: [], closed: [] } });
  }
});

test('the page of a consultation is for its owner alone', async () => {
  const backend = createBackend({ brand: 'ZV' });
  for (const [{ phoneNumber }, status] of [
    [MEERA, 200],
    [ROHAN, 404],
  ] as const) {
    const phone = createPhone(backend);
    await phone.logIn(phoneNumber);
    const request = new Request(`http://stand.in/consultation-summary/8002?t=${phone.headers.tljwt}`);
    expect((await backend.fetch(request)).status).toBe(status);
  }
});
