import { act, fireEvent, screen } from '@testing-library/react-native';
import { topUpForMeera } from '@testing/consultations';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';
import { bookConsultation } from '../shell/data/booking';
import { convertMillisecondsToTimeFormat, getPendingAmount, getStatus } from './paymentSummary';

const SUMMARY = 'SOPatientConsultationPaymentSummary';
const PARTLY_PAID = 8003;

const open = (name: string, consultationId: number) => openScreen(name, { consultationId });
const asked = ({ standIn }: MountedApp, ending: string) => standIn.requests.filter(({ path }) => path.endsWith(ending));

test.each([
  [400, [], 'pending'],
  [400, [undefined, 'a.jpg'], 'done_and_locked'],
  [0, ['a.pdf'], 'done'],
  [undefined, ['a.pdf'], 'done'],
])('with %s open and the files %j a prescription is %s', (pending_amount, files, status) => {
  expect(getStatus({ pending_amount }, files)).toBe(status);
});

test('amounts and durations', () => {
  expect(['₹1,150', '₹49.5', ''].map(getPendingAmount)).toEqual([1150, 49.5, 0]);
  expect([930_999, undefined].map(convertMillisecondsToTimeFormat)).toEqual(['15 min 30 sec', '0 min 0 sec']);
});

test('a refused settlement still shows what to pay, and each return tries again', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(SUMMARY, PARTLY_PAID);
  await fireEvent.press(await screen.findByText('Pay ₹400'));
  expect(app.route()).toMatchObject({ name: 'WalletPayments', params: { amount: 400 } });
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(asked(app, '/settle')).toHaveLength(2));
  expect(screen.queryByText('Download')).toBeNull();
});

test.each(['failing', 'dropped', 'lost'] as const)(
  'once the wallet covers it, a settlement that is %s is tried again, not paid again',
  async (kind) => {
    const app = await mountApp({ customer: MEERA });
    await open(SUMMARY, PARTLY_PAID);
    await fireEvent.press(await screen.findByText('Pay ₹400'));
    await topUpForMeera(app.standIn, 400);
    app.standIn.faults.set({ path: `/so/consultations/${PARTLY_PAID}/settle`, kind, times: 1 });
    await act(async () => navigationRef.goBack());
    expect(screen.queryByText('Pay ₹400')).toBeNull();
    if (kind !== 'lost') await fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText('Download');
    // The first one, before the top-up, was refused.
    expect(asked(app, '/settle')).toHaveLength(kind === 'lost' ? 2 : 3);
  },
);

test('the full page keeps a prescription locked too, and leads to the payment', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('SOPrescriptionPreview', PARTLY_PAID);
  const pay = await screen.findByText('Pay ₹400');
  expect(screen.queryByText('Download')).toBeNull();
  await fireEvent.press(pay);
  expect(app.stack()).toEqual(['Root', SUMMARY]);
});

test('a settled amount is not asked for, even when the new amounts fail to come', async () => {
  const app = await mountApp({ customer: MEERA });
  const path = `/so/consultations/${PARTLY_PAID}`;
  // Accepted, without a look at the wallet.
  app.standIn.faults.set({ path: `${path}/settle`, kind: 'empty' });
  app.standIn.faults.set({ path, kind: 'slow', times: 1 });
  await open(SUMMARY, PARTLY_PAID);
  await app.until(() => expect(asked(app, path)).toHaveLength(1));
  app.standIn.faults.set({ path: `${path}/payment-summary`, kind: 'failing' });
  await app.pass(3000);
  await screen.findByText('Download');
  expect(screen.queryByText('Pending amount')).toBeNull();
});

test('it polls until the prescription has come, be that a PDF alone', async () => {
  const app = await mountApp({ customer: MEERA });
  const id = Number((await bookConsultation(7003, 50_001, 99, undefined, undefined, {})).data.consultationId);
  const doctor = app.standIn.doctorOf(id);
  for (const deed of ['accept', 'start', 'end'] as const) doctor[deed]();
  await open(SUMMARY, id);
  await fireEvent.press(await screen.findByLabelText('Close'));
  await screen.findByText('Doctor is preparing your Prescription');
  doctor.prescribe();
  await app.pass(30_000);
  await screen.findByText('Download');
  await app.pass(61_000);
  expect(asked(app, '/payment-summary')).toHaveLength(2);
});

test('a prescription can’t be downloaded before it has come', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/consultations/8002', kind: 'slow', delay: 3000 });
  await open('SOPrescriptionPreview', 8002);
  await screen.findByLabelText('Loading');
  expect(screen.queryByText('Download')).toBeNull();
  await app.until(() => screen.getByText('Download'));
});

test.each([
  [SUMMARY, 'Session Details'],
  ['SOPrescriptionPreview', 'Download'],
])('%s says that it failed, and can be tried again', async (name, afterwards) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/consultations/8002', kind: 'failing', times: 1 });
  await open(name, 8002);
  const retry = await screen.findByText('Try again');
  screen.getByLabelText('Back');
  await fireEvent.press(retry);
  expect(await screen.findByText(afterwards)).toBeOnTheScreen();
});
