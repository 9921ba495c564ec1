import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { bookForMeera, topUpForMeera } from '@testing/consultations';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';

import { KAVYA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../backend/data/people.ts';
import type { Fault } from '../../../../backend/faults.ts';
import { getChatService } from '../session/chatSession';
import { handOverChatParts } from '../session/handOverChatParts';
import { usePermissionsStore } from '../shell/stores/usePermissionsStore';

const BOOKINGS = '/so/consultations';
/** The doctor who does only what a test says. */
const OFFER = { doctorId: 7003, patientId: 50_001, source: 'Test' };
const ORDER = { ...OFFER, fixedPrice: 199 };
const MADE = { consultationId: 9001, doctorId: 7003, patientId: 50_001 };
const UNCONFIRMED = 'We could not confirm your consultation. Please check your chats.';

const back = () => act(async () => navigationRef.goBack());
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const bookings = ({ standIn }: MountedApp) =>
  standIn.requests.filter(({ path, method }) => path === BOOKINGS && method === 'POST').map(({ body }) => body);
const logIn = ({ phoneNumber }: Person) =>
  sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD }));
const reach = (app: MountedApp, ...stack: string[]) => app.until(() => expect(app.stack()).toEqual(['Root', ...stack]));

describe('the offer', () => {
  test('books the chosen price for the patient it was last opened for', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('SOStartConsultation', OFFER);
    await press('₹99');
    screen.getByText('Pay ₹99');

    app.standIn.faults.set({ path: '/so/payment-options', kind: 'slow', times: 1 });
    await open('SOStartConsultation', { ...OFFER, patientId: 50_002 });
    expect(screen.queryByText(/^Pay/)).toBeNull();
    await app.pass(3000);
    await screen.findByText('Pay ₹199');
    await press('₹99');
    await press('Pay ₹99');
    await app.until(() => expect(bookings(app)).toMatchObject([{ patientId: 50_002, fixedPrice: 99 }]));
  });

  test.each([
    [{ doctorId: 7004 }, 'Dr. Rohan Das is with another patient', []],
    [{ doctorId: 7005 }, 'Doctor is not available at this moment', []],
    [{ patientId: 1 }, 'Add New', ['SOChoosePatient']],
  ])('refused for %j, it shows "%s"', async (params, shown, stack) => {
    const app = await mountApp({ customer: MEERA });
    await open('SOStartConsultation', { ...OFFER, ...params });
    expect(await screen.findByText(shown)).toBeOnTheScreen();
    await reach(app, ...stack);
  });
});

test('an offer that is refused with status 200 leads on as the back end says', async () => {
  const actionData = { label: '', action: 'REPLACE_NAV', actionData: { path: 'SOBookmarks' } };
  const refused = { isError: true, data: { actionData } };
  const app = await mountApp({ customer: MEERA, standIn: standInWith({ '/so/payment-options': refused }) });
  await open('SOStartConsultation', OFFER);
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOBookmarks']));
});

test.each([
  ['failing', /^Doctor is not available/],
  ['empty', /^Doctor is not available/],
  // Nobody has said anything of the doctor.
  ['dropped', /check your connection/],
] as const)('an offer whose request is %s says so, and leads back', async (kind, reason) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/payment-options', kind });
  await open('SOStartConsultation', OFFER);
  expect(await screen.findByText(reason)).toBeOnTheScreen();
  await reach(app);
});

test('an offer without prices and wallet shows its doctor alone', async () => {
  const offer = { type: 'walletOptions', header: 'Ask again tomorrow', doctor: { displayName: 'Dr. Kavita Iyer' } };
  const app = await mountApp({ customer: MEERA, standIn: standInWith({ '/so/payment-options': { data: offer } }) });
  await open('SOStartConsultation', OFFER);
  await screen.findByText('Dr. Kavita Iyer');
  expect(screen.getByText('Ask again tomorrow')).toBeOnTheScreen();
  await reach(app, 'SOStartConsultation');
});

describe('an offer that opens a screen above itself', () => {
  const FROM_ANOTHER = { ...OFFER, doctorId: 7002 };

  test('is made anew after the top-up', async () => {
    const app = await mountApp({ customer: MEERA });
    await bookForMeera(app.standIn);
    await bookForMeera(app.standIn);
    await open('SOStartConsultation', FROM_ANOTHER);
    await press('Add ₹200 to wallet');
    await reach(app, 'SOStartConsultation', 'WalletPayments');
    await topUpForMeera(app.standIn, 200);
    app.standIn.faults.set({ path: '/so/payment-options', kind: 'slow', times: 1 });
    await back();
    expect(screen.queryByText('Add ₹200 to wallet')).toBeNull();
    await app.pass(3000);
    await screen.findByText('Pay ₹199');
  });

  test('is closed by the way back when it was refused', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('SOStartConsultation', { ...FROM_ANOTHER, patientId: 1 });
    await reach(app, 'SOStartConsultation', 'SOChoosePatient');
    await back();
    await app.until(() => expect(app.stack()).toEqual(['Root']));
  });
});

describe('the booking', () => {
  test.each([undefined, 'failing'] as const)('leads back to where it began, also when it is %s', async (kind) => {
    const app = await mountApp({ customer: MEERA });
    if (kind) app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind });
    await open('SOBookmarks');
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    await screen.findByText('Selected');
    await press('Submit');
    await press('Pay ₹199');
    await reach(app, 'SOBookmarks', kind ? 'SecondOpinion' : 'SOPatientConsultation');
    await back();
    await reach(app, 'SOBookmarks');
    expect(bookings(app)).toHaveLength(1);
  });

  test.each([
    [402, 'Your wallet holds too little for this consultation.', ['SOStartConsultation']],
    [401, 'Please login again.', []],
  ])('that is refused with %i says "%s"', async (status, reason, stack) => {
    const app = await mountApp({ customer: MEERA });
    if (status === 401) app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'unauthorised' });
    else for (const _ of [1, 2]) await bookForMeera(app.standIn);
    await open('SONewConsultation', ORDER);
    expect(await screen.findByText(reason)).toBeOnTheScreen();
    await reach(app, ...stack);
  });

  test.each([
    { isError: true, errorCode: '402' },
    { status: false, errorCode: 402, data: null },
  ])('that the wallet cannot pay leads back to the offer, also when HTTP 200 says that by %j', async (no) => {
    const refused = { ...no, message: 'Please top up.' };
    const app = await mountApp({ customer: MEERA, standIn: standInWith({ '/so/consultations': refused }) });
    await open('SONewConsultation', ORDER);
    expect(await screen.findByText('Please top up.')).toBeOnTheScreen();
    await reach(app, 'SOStartConsultation');
  });

  test('tells a customer who has left its screen how it ended', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow' });
    await open('SONewConsultation', ORDER);
    await app.until(() => expect(bookings(app)).toHaveLength(1));
    await back();
    await app.until(() => screen.getByText('Your consultation is booked. You find it in your chats.'));
    await reach(app);
  });

  test('is paid once when the customer goes back in the middle and presses again', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow' });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    for (const isBack of [false, true]) {
      if (isBack) await back();
      await screen.findByText('Selected');
      await press('Submit');
      await press('Pay ₹199');
      await app.until(() => expect(bookings(app)).toHaveLength(1));
    }
    await reach(app, 'SOPatientConsultation');
    expect(bookings(app)).toHaveLength(1);
  });

  test.each<[string, (app: MountedApp) => Promise<unknown>]>([
    ['in the next run', (app) => app.relaunch()],
    ['after a log-out and a login', () => act(() => logoutUser().then(() => logIn(MEERA)))],
  ])('opens while the chat login is silent, and the doctor hears of it %s', async (_, beginAnew) => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: '/so/chat-token', kind: 'silent' });
    await open('SONewConsultation', ORDER);
    await app.pass(1000);
    await reach(app, 'SOPatientConsultation');
    app.standIn.faults.clear();
    await beginAnew(app);
    await open('SOPatientConsultation', { consultationId: 9001 });
    await app.until(() => expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED' }]));
  });

  test('reaches a doctor whom the first message did not reach', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: '/chat/custom-messages', kind: 'failing', times: 2 });
    await open('SONewConsultation', ORDER);
    await reach(app, 'SOPatientConsultation');
    await app.pass(12_000);
    expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED', consultationId: 9001 }]);
  });

  test('is told to its doctor whatever its status, also when the back end leads elsewhere', async () => {
    const redirectAction = { actionName: 'REPLACE_NAV', params: { path: 'SOBookmarks' } };
    const standIn = standInWith({
      [BOOKINGS]: { data: { ...MADE, redirectAction } },
      [`${BOOKINGS}/9001`]: { data: { status: 'PAYMENT_PENDING', doctor_id: 7003, patient_id: 50_001 } },
    });
    const app = await mountApp({ customer: MEERA, standIn });
    await open('SONewConsultation', ORDER);
    await reach(app, 'SOBookmarks');
    await app.until(() => expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED' }]));
  });

  test('that was withdrawn before its doctor heard of it is told to nobody', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: '/chat/custom-messages', kind: 'failing', times: 1 });
    await open('SONewConsultation', ORDER);
    await fireEvent.press(await screen.findByLabelText('End consultation'));
    await press('Yes');
    await app.pass(12_000);
    expect(app.standIn.doctorOf(9001).heard()).toEqual([]);
  });

  test('whose doctor is told late leaves the open chat to its patient', async () => {
    // The back end may name another chat user than the patient.
    const data = { ...MADE, loginId: 50_002 };
    const app = await mountApp({ customer: MEERA, standIn: standInWith({ [BOOKINGS]: { data } }) });
    app.standIn.faults.set({ path: '/chat/custom-messages', kind: 'failing', times: 2 });
    await open('SONewConsultation', ORDER);
    await reach(app, 'SOPatientConsultation');
    await app.pass(12_000);
    const doctor = app.standIn.doctorOf(9001);
    expect(doctor.heard()).toMatchObject([{ type: 'CONSULT_INITIATED' }]);
    doctor.accept();
    await app.pass(2000);
    screen.getByText('Doctor is reading your case...');
  });

  test('carries the preference over the route, and opens its consultation in its own place', async () => {
    const app = await mountApp({ customer: MEERA });
    useUserPreferenceStore.getState().setUserSOPreference({ language: 'Tamil', category: 'hair' });
    await open('SONewConsultation', { ...ORDER, language: 'Hindi', campaign: 'diwali' });
    await reach(app, 'SOPatientConsultation');
    expect(bookings(app)).toEqual([{ ...ORDER, language: 'Tamil', category: 'hair', campaign: 'diwali' }]);
    expect(app.route()?.params).toEqual({ consultationId: 9001, source: 'Test' });
    await app.until(() => expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED' }]));
  });

  test('that is paid goes on although the chat login fails, and the doctor is told once afterwards', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: '/so/chat-token', kind: 'failing' });
    await open('SONewConsultation', ORDER);
    await reach(app, 'SOPatientConsultation');
    const retry = await screen.findByText('Try again');
    app.standIn.faults.clear();
    await fireEvent.press(retry);
    await app.pass(5000);
    expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED', consultationId: 9001 }]);
  });

  test.each([
    [{ fixedPrice: 1 }, ['SODoctorRejected']],
    [{ doctorId: undefined }, []],
  ])('that is refused for %j leads to %j', async (params, stack) => {
    const app = await mountApp({ customer: MEERA });
    await open('SONewConsultation', { ...ORDER, ...params });
    await reach(app, ...stack);
    expect(screen.queryByText(UNCONFIRMED)).toBeNull();
  });

  test('that was made although its answer was lost goes on, and the doctor hears of it', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'lost' });
    app.standIn.faults.set({ path: BOOKINGS, method: 'GET', kind: 'dropped', times: 1 });
    await open('SONewConsultation', ORDER);
    await reach(app, 'SOPatientConsultation');
    await app.until(() => expect(app.standIn.doctorOf(9001).heard()).toMatchObject([{ type: 'CONSULT_INITIATED' }]));
    expect(bookings(app)).toHaveLength(1);
  });

  test.each([
    ['lost', 'silent'],
    ['failing', 'failing'],
    ['empty', 'failing'],
  ] as const)('that is %s, with a list that is %s, is not called declined', async (kind, ofList) => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind });
    app.standIn.faults.set({ path: BOOKINGS, method: 'GET', kind: ofList, times: 3 });
    await open('SONewConsultation', ORDER);
    await app.until(() => screen.getByText(UNCONFIRMED));
    await app.until(() => screen.getByRole('tab', { name: 'Chats', selected: true }));
    await back();
    await reach(app);
    expect(bookings(app)).toHaveLength(1);
  });

  test('charges nothing when the chat cannot start', async () => {
    const app = await mountApp({ customer: MEERA });
    await act(async () => handOverChatParts());
    jest.spyOn(getChatService(), 'init').mockRejectedValue(new Error('No kit'));
    await open('SONewConsultation', ORDER);
    await reach(app, 'SODoctorRejected');
    expect(bookings(app)).toEqual([]);
  });

  test('that ends under another screen leaves that one alone, and goes on afterwards', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow' });
    await open('SONewConsultation', ORDER);
    await app.until(() => expect(bookings(app)).toHaveLength(1));
    await open('SOBookmarks');
    await app.pass(5000);
    expect(app.stack()).toEqual(['Root', 'SONewConsultation', 'SOBookmarks']);
    await back();
    await reach(app, 'SOPatientConsultation');
    expect(bookings(app)).toHaveLength(1);
  });

  test('is not made again when its view is mounted anew', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow' });
    await open('SONewConsultation', ORDER);
    await app.until(() => expect(bookings(app)).toHaveLength(1));
    // The frame shows nothing while it lacks the permissions.
    const { permissions } = usePermissionsStore.getState();
    await act(async () => usePermissionsStore.setState({ permissions: undefined }));
    expect(screen.queryByText(/^Setting up/)).toBeNull();
    await act(async () => usePermissionsStore.setState({ permissions }));
    await reach(app, 'SOPatientConsultation');
    expect(bookings(app)).toHaveLength(1);
  });

  test('is not made for a guest', async () => {
    const app = await mountApp();
    await open('SONewConsultation', ORDER);
    await app.pass(3000);
    expect(bookings(app)).toEqual([]);
    await fireEvent.press(screen.getByLabelText('Back'));
    await reach(app);
  });
});

describe('the patients', () => {
  test('a customer for whom the back end has null instead of a list can add the first', async () => {
    const app = await mountApp({ customer: MEERA, standIn: standInWith({ '/so/patients': { data: null } }) });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    await app.until(() => expect(app.stack()).toEqual(['Root', 'SOChoosePatient', 'SOGenericForm']));
  });

  test('an empty list opens the form once, and a failed one never', async () => {
    const app = await mountApp({ customer: KAVYA });
    app.standIn.faults.set({ path: '/so/patients', kind: 'failing', times: 1 });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    const retry = await screen.findByText('Try again');
    expect(app.stack()).toEqual(['Root', 'SOChoosePatient']);
    await fireEvent.press(retry);
    await reach(app, 'SOChoosePatient', 'SOGenericForm');
    await back();
    await app.pass(1000);
    await press('Submit');
    expect(app.stack()).toEqual(['Root', 'SOChoosePatient']);
  });

  test('the first can be added while the list loads, and it opens no second form', async () => {
    const app = await mountApp({ customer: KAVYA });
    app.standIn.faults.set({ path: '/so/patients', kind: 'slow' });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    await press('Submit');
    await press('Add New');
    await app.pass(4000);
    await back();
    await app.pass(4000);
    expect(app.stack()).toEqual(['Root', 'SOChoosePatient']);
  });

  async function changeWeight(fault: Omit<Fault, 'path'>) {
    const app = await mountApp({ customer: MEERA });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    await fireEvent.press(await screen.findByLabelText('Edit Arjun Nair'));
    await fireEvent.changeText(await screen.findByLabelText('Weight'), '24');
    app.standIn.faults.set({ path: '/so/patients', ...fault });
    await app.pass(100);
    await press('Submit');
    return app;
  }

  test('a change shows in the end, also when the first refresh fails, and leaves the newer choice alone', async () => {
    const app = await changeWeight({ method: 'GET', kind: 'failing', times: 2 });
    await press('Meera Nair');
    await app.until(() => screen.getByText('Male | 7 years | 24 kgs'));
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Meera Nair/);
  });

  test.each([
    ['ends late', 3000],
    ['is made after the app has given up', 70_000],
  ])('a change that %s shows to a customer who has gone back', async (_, lateness) => {
    const app = await changeWeight({ method: 'POST', kind: 'slow', times: 1, delay: lateness });
    await back();
    await app.pass(lateness);
    await app.until(() => expect(screen.getByText('Male | 7 years | 24 kgs')).toBeOnTheScreen());
  });

  test.each([
    ['still on its way', { method: 'POST', kind: 'slow', times: 1 }],
    ['not in the list yet', { method: 'GET', kind: 'slow', times: 2 }],
    ['not in the list, whose refresh has failed', { method: 'GET', kind: 'failing', times: 2 }],
  ] as const)('a change that is %s isn’t taken back by the next one', async (_, fault) => {
    const app = await changeWeight(fault);
    if (fault.method === 'POST') await back();
    await app.pass(500);
    await app.until(() => expect(screen.getByLabelText('Edit Arjun Nair')).not.toBeBusy());
    await fireEvent.press(screen.getByLabelText('Edit Arjun Nair'));
    await fireEvent.changeText(await screen.findByLabelText('Age'), '8');
    await app.pass(100);
    await press('Submit');
    await app.until(() => screen.getByText('Male | 8 years | 24 kgs'));
  });

  test('presses on a resting “Edit” don’t hold up the list for which it waits', async () => {
    const app = await changeWeight({ method: 'GET', kind: 'failing', times: 2 });
    await app.pass(500);
    app.standIn.faults.set({ path: '/so/patients', method: 'GET', kind: 'slow', delay: 3000 });
    for (let presses = 0; presses < 3; presses += 1) {
      await fireEvent.press(screen.getByLabelText('Edit Arjun Nair'));
      await app.pass(2000);
    }
    expect(screen.getByLabelText('Age')).toBeOnTheScreen();
  });

  test('a choice outlasts a look at the offer and an edit, which shows on return', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('SOChoosePatient', { doctorId: 7003, formId: 'consult' });
    await press('Arjun Nair');
    await press('Submit');
    await screen.findByText('Consultation for Arjun Nair');
    await fireEvent.press(screen.getByLabelText('Close'));
    await app.pass(1000);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Male \| 7 years \| 23 kgs/);

    await fireEvent.press(screen.getByLabelText('Edit Arjun Nair'));
    await fireEvent.changeText(await screen.findByLabelText('Weight'), '24');
    await app.pass(100);
    await press('Submit');
    await screen.findByText('Male | 7 years | 24 kgs');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/24 kgs/);
    expect(screen.getAllByRole('radio')).toHaveLength(2);
  });
});
