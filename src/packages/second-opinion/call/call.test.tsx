import { act, fireEvent, screen } from '@testing-library/react-native';
import { runningForMeera } from '@testing/consultations';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';

const IN_CHAT = ['Root', 'SOPatientConsultation'];

async function ringing() {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  await app.until(() => screen.getByText('Session active'));
  doctor.call();
  await app.until(() => screen.getByText('Accept Consultation'));
  const reports = () => app.standIn.requests.filter(({ path }) => path.endsWith('/activity')).length;
  return { app, doctor, reports };
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test('a call that is taken reports each minute, and its end closes one screen', async () => {
  const { app, reports } = await ringing();
  await press('Accept Consultation');
  await screen.findByText('End call');
  expect(screen.queryByText('End Session')).toBeNull();
  await app.pass(61_000);
  expect(reports()).toBe(2);
  await press('End call');
  await app.pass(2000);
  expect([app.stack(), reports()]).toEqual([IN_CHAT, 3]);
});

test("a call that can't be taken says so, and doesn't show as running", async () => {
  const { app } = await ringing();
  app.standIn.faults.set({ path: '/chat/calls/*', kind: 'failing' });
  await press('Accept Consultation');
  await app.until(() => screen.getByText(/video call can't be started/));
  expect(screen.queryByText('End call')).toBeNull();
});

test('a declined call closes, also when the service fails', async () => {
  const { app, reports } = await ringing();
  app.standIn.faults.set({ path: '/chat/calls/*', kind: 'failing' });
  await press('Decline Consultation');
  await app.pass(2000);
  expect([app.stack(), reports()]).toEqual([IN_CHAT, 1]);
});

test('a call that the doctor takes back closes without a report', async () => {
  const { app, doctor, reports } = await ringing();
  doctor.hangUp();
  await app.pass(2000);
  expect([app.stack(), reports()]).toEqual([IN_CHAT, 0]);
});

test('a call whose end the phone has missed stops ringing', async () => {
  const { app } = await ringing();
  await app.pass(60_000);
  await app.until(() => expect(app.stack()).toEqual(IN_CHAT));
});

test('a session that ends during a call leaves the call alone, and leads to the summary afterwards', async () => {
  const { app, doctor } = await ringing();
  await press('Accept Consultation');
  await screen.findByText('End call');
  doctor.end();
  await app.pass(10_000);
  await press('End call');
  await screen.findByText('Your session has ended');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOPatientConsultationPaymentSummary']));
});

test('without a call the screen closes at once', async () => {
  const app = await mountApp({ customer: MEERA });
  await openScreen('SOPatientVideoCall', { incoming: true, call: 'call-1' });
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});
