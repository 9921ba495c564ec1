/*
 * Checks that a refused booking costs nothing, and that a consultation and its chat stay closed to
 * others. Both tests start from a fresh back end on which bookForMeera has made one booking.
 */
import { bookForMeera, PUPPET_DOCTOR } from '../../../../testing/consultations.ts';
import { createPhone } from '../../../../testing/phone.ts';
import { createBackend } from '../../../app.ts';
import { MEERA, ROHAN } from '../../../data/people.ts';
import { MEERAS_PATIENTS } from '../booking/patientRecords.ts';

const [{ id: patientId }, { id: HER_SON }] = MEERAS_PATIENTS;

test.each([
  ['another price', { fixedPrice: 1 }, 400],
  ['a busy doctor', { doctorId: 7004 }, 409],
  ['a patient who is not hers', { patientId: 1 }, 404],
  ['more than the wallet holds', { fixedPrice: 199 }, 402],
])('a booking for %s is refused, and costs nothing', async (_, change, status) => {
  const { phone } = await bookForMeera(createBackend({ brand: 'ZV' }));
  // The change comes last and replaces one field of the offer, so each status has a single cause.
  // For the last case, what the first booking left in the wallet must be below 199.
  const offer = { doctorId: PUPPET_DOCTOR, patientId, fixedPrice: 99, ...change };
  expect((await phone.ask('POST', '../so/consultations', offer)).status).toBe(status);
  expect((await phone.ask('GET', 'user')).data?.walletPoints).toBe(MEERA.walletPoints - 99);
});

test('nobody else reaches her consultation, her chat token or her messages', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const { consultationId, phone } = await bookForMeera(backend);
  const other = createPhone(backend);
  await other.logIn(ROHAN.phoneNumber);
  const path = `../so/consultations/${consultationId}`;
  const replies = [
    await other.ask('GET', path),
    await other.ask('PATCH', path, { status: 'PATIENT_REJECTED' }),
    await other.ask('POST', `${path}/end`),
    await other.ask('GET', `${path}/menu`),
    await other.ask('POST', '../so/chat-token', { uid: String(patientId) }),
    await phone.ask('POST', '../so/chat-token', { uid: String(PUPPET_DOCTOR) }),
  ];
  // Routes under the consultation hide it with a 404. The token route answers 403, here for
  // another customer's patient and then for a doctor.
  expect(replies.map(({ status }) => status)).toEqual([404, 404, 404, 404, 403, 403]);

  // Her son's token is one that Meera may ask for, yet it must not open the group of this
  // consultation.
  const { data } = await phone.ask('POST', '../so/chat-token', { uid: String(HER_SON) });
  const headers = { authtoken: String(data?.authToken) };
  const messages = new Request(`http://stand.in/chat/groups/${consultationId}/messages`, { headers });
  expect((await backend.fetch(messages)).status).toBe(404);
});
