/*
 * Tests the login by mounting the app, starting a flow of the login step followed by a button step
 * "After", and acting as the customer would. The helper open prepares this with one held-back
 * action in the store, and sendNumber, type and sendDetails fill in the steps. The text "After" on
 * the screen shows that the login has finished. Results are read from the screen, the recorded
 * requests and the stores.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { mountApp } from '@testing/mountApp';
import { bodiesSentTo, buttonStep, flowOf, press, startFlow } from '@testing/onboarding';
import { BackHandler } from 'react-native';

import { listenForMessages, requestPhoneNumberHint } from '@/platform/sms-retriever';
import { resetCustomer } from '@/session/customer';
import { checkIsLoggedIn, useRawUserStore } from '@/session/user';
import { analytics } from '@/utils/analytics';

import { login } from '../../../../../backend/data/onboarding/login';
import { MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../../backend/data/people';
import { useAuthStore } from './useAuthStore';

// By default no number is offered and no message arrives, so the tests type by hand. One test
// makes the hint resolve to a number and calls the listener's callback itself.
jest.mock('@/platform/sms-retriever', () => ({
  getHashes: async () => [],
  listenForMessages: jest.fn(() => () => {}),
  requestPhoneNumberHint: jest.fn(async () => undefined),
}));

const LOGIN = login({ brand: 'ZV', origin: 'https://stand.in' });
const CLAIM = {
  actionName: 'ENDPOINT',
  actionData: { endpointUrl: 'consult/form/claim-form', endpointType: 'POST', shouldWait: true },
};

interface Setting {
  answers?: Record<string, object>;
  data?: object;
  customer?: Person;
}

async function open({ answers, data, customer }: Setting = {}) {
  // The merge is one level deep: passing { OTP: ... } replaces everything LOGIN says about that
  // step, while the other steps keep their data.
  const steps = [{ ...LOGIN, data: { ...LOGIN.data, ...data } }, buttonStep('After')];
  const app = await mountApp({ customer, standIn: standInWith({ ...flowOf(steps), ...answers }) });
  useAuthStore.getState().setActionsPostLogin([CLAIM]);
  await startFlow();
  return app;
}

/**
 * findByTestId waits for the field, so a step that appears only after an answer can be typed into
 * directly.
 */
const type = async (field: string, text: string) => fireEvent.changeText(await screen.findByTestId(field), text);

async function sendNumber(phoneNumber: string) {
  await type('phoneNumber', phoneNumber);
  await press('Get OTP');
}

async function sendDetails({ firstName = 'Arjun', email = 'arjun@example.com' } = {}) {
  await type('firstname', firstName);
  await type('lastName', 'Rao');
  await type('email', email);
  await press('Proceed');
}

test.each([
  ['who logs in', undefined],
  ['who is logged in already', MEERA],
])('for a customer %s the held-back actions run once, and the flow moves on', async (_, customer) => {
  const app = await open({ customer });
  if (!customer) {
    await sendNumber(MEERA.phoneNumber);
    await type('otp', ONE_TIME_PASSWORD);
  }
  await screen.findByText('After');
  // Leaves time for a second run of the action to show among the requests before they are counted.
  await app.pass(1000);
  const paths = app.standIn.requests.map(({ path }) => path.replace('/portal/', ''));
  expect(paths.filter((path) => path === 'consult/form/claim-form')).toHaveLength(1);
  // The slice begins at the claim, so the config request has to come after it: of [verify, claim,
  // merge] only [claim, merge] is searched.
  expect(paths.slice(paths.indexOf('consult/form/claim-form'))).toContain('utility/app-config-merge');
  expect(useAuthStore.getState()).toMatchObject({ steps: ['PHONE'], phoneNumber: '', actionsPostLogin: [] });
});

test('back goes one step and "Edit" to the number, whose details stay behind with it', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const app = await open();
  await sendNumber('9000000077');
  await sendDetails();
  await screen.findByTestId('otp');
  // The last listener added is called by hand, which acts as the device's back key.
  await act(() => (listen.mock.lastCall![1] as () => boolean)());
  expect(screen.getByTestId('email')).toHaveDisplayValue('arjun@example.com');
  await press('Proceed');
  await press('Edit');
  expect(screen.getByTestId('phoneNumber')).toHaveDisplayValue('9000000077');

  await sendNumber(MEERA.phoneNumber);
  await type('otp', ONE_TIME_PASSWORD);
  await screen.findByText('After');
  // toEqual fails if a name or the email typed for the first number is still sent, where
  // toMatchObject would let it pass.
  expect(bodiesSentTo(app.standIn, 'auth/verify-otp')).toEqual([
    { screen: 'onboarding', phoneNumber: MEERA.phoneNumber, otp: ONE_TIME_PASSWORD },
  ]);
});

// The refusal comes once as isError and once as an action that is none of the steps the login
// draws. The message sits at the top in one answer and inside data in the other.
test.each([
  { isError: true, message: 'Not now', data: { action: 'OTP' } },
  { data: { action: 'CAPTCHA', message: 'Not now' } },
])('the number is refused by %j', async (answer) => {
  const app = await open({ answers: { 'auth/send-otp': answer } });
  await sendNumber(MEERA.phoneNumber);
  await screen.findByText('Not now');
  await press('Get OTP');
  await app.until(() => expect(bodiesSentTo(app.standIn, 'auth/send-otp')).toHaveLength(2));
});

// isError outweighs a user who is said to be logged in. An explicit isLoggedIn of false and
// missing data are refusals as well.
test.each([
  { isError: true, data: { user: { id: '1', isLoggedIn: true } } },
  { data: { user: { id: '1', isLoggedIn: false } } },
  { data: null },
])('the password is refused by %j, and can be sent again', async (answer) => {
  const app = await open({ answers: { 'auth/verify-otp': { ...answer, message: 'Not now' } } });
  await sendNumber(MEERA.phoneNumber);
  await type('otp', '4321');
  // One of the two is the field's own error, set by showRefusal in AuthOtp.
  await app.until(() => expect(screen.getAllByText('Not now')).toHaveLength(2));
  expect(checkIsLoggedIn()).toBe(false);
  await fireEvent.press(screen.getByTestId('otp Submit'));
  await app.until(() => expect(bodiesSentTo(app.standIn, 'auth/verify-otp')).toHaveLength(2));
});

test('a good password is told by the customer’s record, and reported before anybody else hears of it', async () => {
  // This user has an id but no isLoggedIn, and still counts as logged in.
  const app = await open({ answers: { 'auth/verify-otp': { data: { user: { id: '1' } } } } });
  await sendNumber(MEERA.phoneNumber);
  // Collects one word per call in the order of the calls. The 'event' at index 1 has to precede
  // both the analytics push and the change of the user store.
  const course: string[] = [];
  const note = (what: string) => () => void course.push(what);
  jest.spyOn(analytics, 'trigger').mockImplementation(note('event'));
  jest.spyOn(analytics, 'push').mockImplementation(note('analytics'));
  const stop = useRawUserStore.subscribe(note('store'));
  await type('otp', ONE_TIME_PASSWORD);
  await app.until(() => expect(checkIsLoggedIn()).toBe(true));
  stop();
  jest.restoreAllMocks();
  // The first event tells that the password was sent.
  expect(course.slice(1, 4)).toEqual(['event', 'analytics', 'store']);
  await screen.findByText('After');
});

// The trailing space is trimmed before the pattern is tested, so the first address passes. Two
// spaces trim to nothing and therefore bring the message for a required field, not that of a
// pattern.
test.each([
  [{ email: 'asha+x@clinic.health ' }, 'OTP sent to 9000000077'],
  [{ email: 'asha@clinic' }, 'Please enter a valid email address'],
  [{ firstName: '  ' }, 'First name is mandatory'],
])('somebody new with %j reads "%s"', async (details, told) => {
  await open();
  await sendNumber('9000000077');
  await sendDetails(details);
  expect(await screen.findByText(told)).toBeOnTheScreen();
});

test('an answer for details that the customer has left leads nowhere', async () => {
  const app = await open();
  await sendNumber('9000000077');
  await screen.findByTestId('email');
  // Set only after the number has been answered, because the details go to the same path. That is
  // also why two requests are awaited below: the number's and the details'.
  app.standIn.faults.set({ path: '/portal/auth/send-otp', kind: 'slow' });
  await sendDetails();
  await app.until(() => expect(bodiesSentTo(app.standIn, 'auth/send-otp')).toHaveLength(2));
  await fireEvent.press(screen.getByLabelText('Back'));
  // Time for the late answer to come in. If it were still followed, steps would hold more than the
  // number.
  await app.pass(4000);
  expect(useAuthStore.getState().steps).toEqual(['PHONE']);
});

test('a phone that offers its number and reads the message needs no typing', async () => {
  jest.mocked(requestPhoneNumberHint).mockResolvedValueOnce(`+91${MEERA.phoneNumber}`);
  await open({ data: { PHONE: { autoSubmitPhoneNumberEnabled: true } } });
  await screen.findByText(`OTP sent to ${MEERA.phoneNumber}`);
  // Two more digits follow the password without a break, and the flow still has to move on.
  await act(() => jest.mocked(listenForMessages).mock.lastCall![0](`Your code is ${ONE_TIME_PASSWORD}56`));
  expect(await screen.findByText('After')).toBeOnTheScreen();
});

test('the back end’s own field says what is taken, and when it is whole', async () => {
  const field = { name: 'otp', validRegex: '^\\d{0,6}$', rules: { pattern: { value: '^\\d{6}$' } } };
  const app = await open({ data: { OTP: { fields: [field] } } });
  await sendNumber(MEERA.phoneNumber);
  // Four digits are taken but not yet whole, the letter and the seventh digit fall outside
  // validRegex, and only '123456' fits the pattern. One request is therefore expected.
  for (const text of ['1234', '1234x', '1234567', '123456']) await type('otp', text);
  await app.pass(500);
  expect(bodiesSentTo(app.standIn, 'auth/verify-otp')).toMatchObject([{ otp: '123456' }]);
});

test('the password can be asked for again after the step’s own wait, then after 30 seconds', async () => {
  const app = await open();
  // The first request is the one that sent the number, so it is dropped.
  const resends = () => bodiesSentTo(app.standIn, 'auth/send-otp').slice(1);
  await sendNumber(MEERA.phoneNumber);
  await screen.findByTestId('otp');
  // Nothing more is to be told of the number.
  app.standIn.faults.set({ path: '/portal/auth/send-otp', kind: 'empty' });
  // The press after 58 seconds does nothing and the one after 61 sends. The wait then starts anew:
  // 28 seconds are too short, and the 3 more that follow the loop are enough.
  for (const wait of [58_000, 3000, 28_000]) {
    await app.pass(wait);
    await press('Resend Now');
  }
  expect(resends()).toEqual([{ phoneNumber: MEERA.phoneNumber, resend: true, screen: 'onboarding' }]);
  await app.pass(3000);
  await press('Resend Now');
  await app.until(() => expect(resends()).toHaveLength(2));
});

test('what was held back leaves with its customer', async () => {
  await open();
  await act(resetCustomer);
  // Unset here, whereas a finished login leaves an empty list.
  expect(useAuthStore.getState().actionsPostLogin).toBeUndefined();
});
