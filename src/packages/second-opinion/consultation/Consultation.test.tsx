import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { bookForMeera, runningForMeera } from '@testing/consultations';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mixpanel } from '@/platform/marketing/mixpanel';

import { MEERA } from '../../../../backend/data/people.ts';
import { MEERAS_PATIENTS } from '../../../../backend/features/second-opinion/booking/patientRecords.ts';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';

const CONSULTATION = 'SOPatientConsultation';
const open = (consultationId: number) => act(async () => navigationRef.navigate(CONSULTATION, { consultationId }));
/**
 * `getByText` throws while the text is missing, which keeps `until` waiting. It throws on two
 * matches as well, so the text has to be unique on the screen.
 */
const see = (app: MountedApp, text: string | RegExp) => app.until(() => screen.getByText(text));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Gives the bodies in the order of sending, so one comparison can check number, order and content.
 */
const sent = ({ standIn }: MountedApp, method: string, path: string) =>
  standIn.requests.filter((it) => it.method === method && it.path === path).map(({ body }) => body);

test('from the wait through reading and session to the summary', async () => {
  const track = jest.spyOn(mixpanel, 'track');
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await bookForMeera(app.standIn);
  await open(consultationId);
  await see(app, 'Waiting for the doctor to accept...');
  // Fifteen seconds gone and 01:45 left make a countdown from two minutes.
  await app.pass(15_000);
  screen.getByText('01:45');
  screen.getByText('Keep the names of your medicines at hand.');

  // Both arrive together, with no drawing in between.
  doctor.accept();
  doctor.start();
  // The doctor has already started, yet the reading view still gets its turn, without a message
  // box, before the session shows.
  await see(app, 'Doctor is reading your case...');
  screen.getByText('Waiting for doctor to start...');
  expect(screen.queryByLabelText('Type a message')).toBeNull();
  await app.pass(3000);
  await see(app, 'Session active');
  await see(app, '00:06');

  // Answering 'No' must only close the question. The session goes on, and the same button has to
  // ask again.
  await press('End Session');
  await see(app, 'Are you sure you want to end this session?');
  await press('No');
  await app.until(() => expect(screen.queryByText('Are you sure you want to end this session?')).toBeNull());
  // Only the first attempt fails. The patient is told so and can go through the same question a
  // second time.
  app.standIn.faults.set({ path: `/so/consultations/${consultationId}/end`, kind: 'failing', times: 1 });
  await press('End Session');
  await see(app, 'Are you sure you want to end this session?');
  await press('End session');
  await see(app, 'Something went wrong. Please try again.');
  await app.pass(1000);
  await press('End Session');
  await see(app, 'Are you sure you want to end this session?');
  await press('End session');
  await see(app, 'Your session has ended');
  // Nobody presses anything here: the closing view moves on by itself. In the stack the summary
  // has taken the place of the consultation, so going back from it leads to the root.
  await app.pass(5100);
  // Two confirmed attempts, but one event, since the failed one never reached the doctor.
  expect(doctor.heard()).toEqual([{ doctorId: 7003, type: 'PATIENT_SESSION_DONE', patientId: MEERAS_PATIENTS[0].id }]);
  expect(app.stack()).toEqual(['Root', 'SOPatientConsultationPaymentSummary']);
  const told = track.mock.calls.filter(([name]) => name.startsWith('Conversation'));
  // Events that carry a status are listed by it and others by their name, which puts both kinds
  // into one order.
  expect(told.map(([name, properties]) => properties?.status ?? name)).toEqual([
    'CONSULT_INITIATED',
    'Conversation Billing-SO (LUMO)',
    'READING_CASE',
    'CONSULT_IN_PROGRESS',
    'CONSULT_COMPLETED',
  ]);
});

test('who opens the app here is not asked to log in while it still asks who they are', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId } = await bookForMeera(app.standIn);
  // The answer about the customer takes 5 seconds and the stack is checked after 1, while it is
  // still open. A screen that took "not known yet" for "guest" would have put the login on top by
  // then.
  app.standIn.faults.set({ path: '/portal/user', method: 'GET', kind: 'slow', delay: 5000 });
  await app.relaunch();
  await open(consultationId);
  await app.pass(1000);
  expect(app.stack()).toEqual(['Root', CONSULTATION]);
  await see(app, 'Waiting for the doctor to accept...');
});

test('an acceptance during the first load shows at once', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await bookForMeera(app.standIn);
  // Holds the first load for 2 seconds. Waiting until the login request is out makes the
  // acceptance fall inside that load, where a change could get lost between reading the record and
  // listening for news.
  app.standIn.faults.set({ path: '/chat/login', kind: 'slow', delay: 2000 });
  await open(consultationId);
  await app.until(() => expect(sent(app, 'POST', '/chat/login')).toHaveLength(1));
  doctor.accept();
  await see(app, 'Doctor is reading your case...');
});

test('a withdrawal says when it fails, goes out once, and keeps the screen for the feedback', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, phone } = await bookForMeera(app.standIn);
  const path = `/so/consultations/${consultationId}`;
  await open(consultationId);
  await see(app, 'Waiting for the doctor to accept...');
  await press('End consultation');
  await see(app, 'Are you sure you want to end this consultation?');
  // The first 'Yes' fails, and the question stays open for another try.
  app.standIn.faults.set({ path, method: 'PATCH', kind: 'failing', times: 1 });
  await press('Yes');
  await see(app, 'Something went wrong. Please try again.');
  await app.pass(100);
  // Slow, so that the second of the two presses comes while the request of the first is still
  // under way. It must not send another.
  app.standIn.faults.set({ path, method: 'PATCH', kind: 'slow', times: 1 });
  await press('Yes');
  await press('Yes');
  await see(app, 'How was your experience?');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();

  // Typed first and followed by a suggestion: the body checked below holds the suggestion alone.
  await fireEvent.changeText(screen.getByLabelText('Share your experience'), 'Too slow');
  // Long enough for the screen to learn from the back end that the consultation is withdrawn. The
  // form has to stay open all the same.
  await app.pass(45_000);
  await fireEvent.press(screen.getByText('I booked by mistake'));
  await press('Submit');
  await app.pass(100);
  const withdrawal = { status: 'PATIENT_REJECTED' };
  // Three presses on 'Yes' make two withdrawals, the failed one and the slow one. The feedback
  // follows on the same path as a request of its own.
  expect(sent(app, 'PATCH', path)).toEqual([withdrawal, withdrawal, { patientFeedback: 'I booked by mistake' }]);
  expect(app.stack()).toEqual(['Root']);
  // The balance is back where it began, so a withdrawn consultation costs no points.
  expect((await phone.ask('GET', 'user')).data?.walletPoints).toBe(MEERA.walletPoints);
});

test('a declined consultation offers another doctor, also without the photo', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await bookForMeera(app.standIn);
  // The lookup of the doctor fails throughout, and the offer of another one must not depend on it.
  app.standIn.faults.set({ path: '/so/experts/*', kind: 'failing' });
  await open(consultationId);
  await see(app, 'Waiting for the doctor to accept...');
  doctor.decline();
  await see(app, 'Doctor is not available at this moment');
  await press('Choose another doctor');
  expect(await screen.findByRole('tab', { name: 'Experts', selected: true })).toBeOnTheScreen();
});

test('until the doctor who declined is looked up, there is only the way back', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/experts/*', kind: 'slow' });
  await openScreen('SODoctorRejected', { doctorId: 7003 });
  await app.pass(1000);
  // Compares the full list of buttons, so any button besides 'Back' would fail the test.
  expect(screen.getAllByRole('button')).toEqual([screen.getByLabelText('Back')]);
  expect(screen.queryByText(/^Doctor is not available/)).toBeNull();
  await see(app, 'Doctor is not available at this moment');
});

test('of two consultations, each shows and ends only itself', async () => {
  const app = await mountApp({ customer: MEERA });
  const first = await runningForMeera(app.standIn, MEERAS_PATIENTS[0].id);
  const second = await runningForMeera(app.standIn, MEERAS_PATIENTS[1].id);
  // Each consultation gets a text of its own, and only the first a prescription, so whatever leaks
  // from one into the other can be seen.
  first.doctor.say('About Meera');
  first.doctor.prescribe();
  second.doctor.say('About Arjun');

  await open(first.consultationId);
  await see(app, 'About Meera');
  await press('View Prescription');
  expect(app.route()?.params).toMatchObject({ consultationId: first.consultationId });

  await open(second.consultationId);
  await see(app, 'About Arjun');
  expect(screen.queryByText(/About Meera|View Prescription/)).toBeNull();
  await press('End Session');
  await see(app, 'Are you sure you want to end this session?');
  await press('End session');
  await see(app, 'Your session has ended');
  // The end was told to the second doctor alone: 0 events for the first, 1 for the second.
  expect([first, second].map(({ doctor }) => doctor.heard().length)).toEqual([0, 1]);

  // The first must still receive new messages, so ending the second may not cut it off.
  await open(first.consultationId);
  await see(app, 'About Meera');
  first.doctor.say('Still here');
  await see(app, 'Still here');
  screen.getByText('Session active');
});

test('the way to the prescription outlasts an answer that lacks it', async () => {
  const records: Record<string, unknown> = {};
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering(records) });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  doctor.prescribe();
  await open(consultationId);
  await see(app, 'View Prescription');
  await press('Back');
  records[`/so/consultations/${consultationId}`] = {
    status: 'CONSULT_IN_PROGRESS',
    doctor_id: 7003,
    patient_id: MEERAS_PATIENTS[0].id,
    prescription_id: 1,
  };
  await open(consultationId);
  await see(app, 'View Prescription');
  await app.pass(1000);
  await press('View Prescription');
  expect(app.route()?.name).toBe('SOPatientConsultationPaymentSummary');
});

test('the poll brings the archive, which can only be read', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor, phone } = await runningForMeera(app.standIn);
  doctor.say('Get well soon');
  await open(consultationId);
  await see(app, 'Session active');
  // Ended past the screen, which therefore has to find out by itself. The 30 seconds below give
  // its poll time to do so.
  await phone.ask('POST', `../so/consultations/${consultationId}/end`);
  doctor.prescribe();
  await app.pass(30_000);
  await see(app, 'View Prescription');
  await see(app, 'Get well soon');
  expect(screen.queryByLabelText('Type a message')).toBeNull();
});

test('what the doctor did while the app was in the background shows on its return', async () => {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  await open(consultationId);
  await see(app, /joined$/);
  // From here on the event path fails, so neither the message nor the prescription can come that
  // way. The message is expected right after the return, the prescription once the poll has had
  // its 30 seconds.
  app.standIn.faults.set({ path: '/chat/events', kind: 'failing' });
  await app.turn('background');
  doctor.say('Are you there?');
  doctor.prescribe();
  await app.turn('active');
  await see(app, 'Are you there?');
  await app.pass(30_000);
  expect(await screen.findByText('View Prescription')).toBeOnTheScreen();
});

test('with `onlyCC` the patient writes before the doctor has answered', async () => {
  const app = await mountApp({ customer: MEERA });
  // Set before the screen opens, so the chat takes the place of the waiting view from the start.
  useDynamicConfigStore.getState().setDynamicConfig({ screenConfigs: { consultation: { onlyCC: true } } });
  const { consultationId, doctor } = await bookForMeera(app.standIn);
  await open(consultationId);
  await fireEvent.changeText(await screen.findByLabelText('Type a message'), 'Hello');
  doctor.accept();
  await see(app, /joined$/);
  expect(screen.queryByText(/^Waiting for|^Doctor is reading|^Session active/)).toBeNull();
  doctor.start();
  await see(app, 'Session active');
  // The unsent draft outlives both changes of status, which it would not if the chat were mounted
  // anew for each.
  screen.getByDisplayValue('Hello');
});

test.each([CONSULTATION, 'SOPatientConsultationPaymentSummary'])(
  'a guest on %s gets the login, or leaves',
  async (name) => {
    const app = await mountApp();
    await openScreen(name, { consultationId: 9001 });
    // The login lies on top of the screen that asked for it. Leaving it without logging in has to
    // take that screen away too, or the guest would be back where the login is asked for.
    await app.until(() => expect(app.stack()).toEqual(['Root', name, 'Auth']));
    await act(async () => navigationRef.goBack());
    await app.until(() => expect(app.stack()).toEqual(['Root']));
  },
);

test('the first sample doctor plays a whole consultation by herself', async () => {
  const app = await mountApp({ customer: MEERA });
  // No `doctor` is taken from the booking: acceptance, start and replies come without any call
  // from the test.
  const { consultationId } = await bookForMeera(app.standIn, { doctorId: 7001 });
  await open(consultationId);
  await see(app, 'Doctor is reading your case...');
  await see(app, 'Session active');
  async function write(text: string): Promise<void> {
    await fireEvent.changeText(screen.getByLabelText('Type a message'), text);
    await press('Send');
  }
  await write('My hair falls out');
  await see(app, 'Thank you. Since when have you noticed this?');
  await write('Please call me');
  await see(app, 'Decline Consultation');
  await press('Decline Consultation');
  await press('End Session');
  await see(app, 'Are you sure you want to end this session?');
  await press('End session');
  await see(app, 'Session Summary');
  await app.pass(30_000);
  await app.until(() => expect(screen.getByText('Download')).toBeOnTheScreen());
});
