import { act, fireEvent, screen } from '@testing-library/react-native';
import { runningForMeera } from '@testing/consultations';
import { type MountedApp, mountApp } from '@testing/mountApp';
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
  const orders = () =>
    app.standIn.requests.filter(({ path }) => path.startsWith('/chat/calls')).map(({ body }) => body);
  return { app, doctor, reports, orders };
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

test.each<[string, (app: MountedApp) => Promise<unknown>]>([
  ['the ring has ended', ({ pass }) => pass(5000)],
  ['the customer has declined', () => press('Decline Consultation')],
  ['a link has led elsewhere', () => act(async () => navigationRef.resetRoot({ routes: [{ name: 'Root' }] }))],
])('a call that the service accepts after %s ends for the doctor', async (_, go) => {
  const { app, orders } = await ringing();
  await app.pass(56_000);
  app.standIn.faults.set({ path: '/chat/calls/*', kind: 'slow', delay: 8000, times: 1 });
  await press('Accept Consultation');
  await go(app);
  await app.until(() => expect(screen.queryByText('Accept Consultation')).toBeNull());
  await app.pass(10_000);
  expect(orders().at(-1)).toEqual({ status: 'ended' });
  expect(screen.queryByText('End call')).toBeNull();
});

test('a call whose acceptance went unheard ends for the doctor when the customer declines it', async () => {
  const { app, orders } = await ringing();
  app.standIn.faults.set({ path: '/chat/calls/*', kind: 'lost', times: 1 });
  await press('Accept Consultation');
  await app.until(() => screen.getByText(/video call can't be started/));
  await press('Decline Consultation');
  await app.pass(2000);
  expect([app.stack(), orders().at(-1)]).toEqual([IN_CHAT, { status: 'ended' }]);
});

test.each(['lost', 'silent'] as const)('a call whose acceptance is %s is joined by the next press', async (kind) => {
  const { app, orders } = await ringing();
  app.standIn.faults.set({ path: '/chat/calls/*', kind, times: 1 });
  await press('Accept Consultation');
  await app.until(() => screen.getByText(/video call can't be started/));
  await press('Accept Consultation');
  await screen.findByText('End call');
  await press('End call');
  await app.pass(2000);
  expect([app.stack(), orders().at(-1)]).toEqual([IN_CHAT, { status: 'ended' }]);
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
