import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';
import { getConsultationById } from '../shell/data/consultation';

const open = (consultationId: number) =>
  act(async () => navigationRef.navigate('SOPatientConsultationPaymentSummary', { consultationId }));
const stored = ({ standIn }: MountedApp) =>
  standIn.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

test('each star is stored at once, the reasons on submit, and the thank-you shows whatever the answer', async () => {
  const app = await mountApp({ customer: MEERA });
  // No "times" here, so each PATCH to this consultation fails and the thank-you has to show
  // regardless.
  app.standIn.faults.set({ path: '/so/consultations/8001', method: 'PATCH', kind: 'failing' });
  await open(8001);
  await fireEvent.press(await screen.findByLabelText('1 star'));
  await fireEvent.changeText(screen.getByLabelText('Share your experience'), 'Kind, in the end');
  // The second press on "Poor connection" takes it back, which leaves only "Felt rushed".
  for (const reason of ['Poor connection', 'Felt rushed', 'Poor connection'])
    await fireEvent.press(screen.getByText(reason));
  // The new star shuts the remarks field, yet the text and "Felt rushed" survive and are sent with
  // the submit below.
  await fireEvent.press(screen.getByLabelText('4 stars'));
  expect(screen.queryByLabelText('Share your experience')).toBeNull();
  await fireEvent.press(screen.getByText('Listened to me'));
  await fireEvent.press(screen.getByText('Submit'));

  // The thank-you stays for 3000 ms: still there at 2900, gone at 3900.
  await app.pass(2900);
  screen.getByText('Thank you for rating');
  expect(stored(app)).toEqual([
    { patientRating: 1 },
    { patientRating: 4 },
    { patientRating: 4, patientFeedback: 'Felt rushed,Listened to me', patientRemarks: 'Kind, in the end' },
  ]);
  await app.pass(1000);
  expect(screen.queryByText('Thank you for rating')).toBeNull();
});

test('the last star stays, also when an earlier one arrives late', async () => {
  const app = await mountApp({ customer: MEERA });
  // Only the first PATCH is slow. Sent side by side, the 1 would land after the 4 and overwrite
  // it; the second has to wait for the first.
  app.standIn.faults.set({ path: '/so/consultations/8001', method: 'PATCH', kind: 'slow', delay: 2000, times: 1 });
  await open(8001);
  await fireEvent.press(await screen.findByLabelText('1 star'));
  await fireEvent.press(screen.getByLabelText('4 stars'));
  await app.pass(3000);
  expect((await getConsultationById(8001)).data.patient_rating).toBe(4);
});

test('it stays shut where the back end does not ask for it', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(8002);
  await screen.findByText('Session Details');
  await app.pass(1000);
  expect(screen.queryByLabelText('1 star')).toBeNull();
});
