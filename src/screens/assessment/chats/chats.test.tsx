import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createPhone } from '@testing/phone';

import { navigationRef } from '@/core/navigation/navigationRef';
import { cleverTap } from '@/platform/marketing/clevertap';
import { mixpanel } from '@/platform/marketing/mixpanel';
import { EVENT_MAP } from '@/utils/analytics';

import { slotAfter } from '../../../../backend/calendar.ts';
import { KAVYA, MEERA, TARA } from '../../../../backend/data/people.ts';

// Grants the camera permission and picks the same photo each time, so the upload steps run without
// a device.
jest.mock('@/platform/camera', () => ({
  requestCameraPermission: async () => true,
  pickPhoto: async () => ({ uri: 'file:///crown.jpg', fileName: 'crown.jpg', fileType: 'image/jpeg' }),
}));
// The file appended holds a single character, in line with the size of 1 reported for it.
jest.mock('@/platform/photo-files', () => ({
  fileSize: async () => 1,
  appendFile: async (form: FormData, field: string, { name, type }: { name: string; type: string }) =>
    form.append(field, new File(['.'], name, { type })),
}));

/**
 * The self-assessment posts to the v2 path and the consultation to the other. Requests are matched
 * by exact path, so the two are counted apart.
 */
const [STEPS, STEPS_V2] = ['/portal/consult/form/fetch-questions', '/portal/consult/form/v2/fetch-questions'];
const PATIENCE = { timeout: 5000, interval: 250 };
const UPLOAD = '/portal/consult/v2/upload-images';
const UNTOLD = 'Something went wrong. Please try again later.';
const FAILED = 'We could not send your answer. Please try again.';

const see = (text: string | RegExp) => screen.findByText(text, {}, PATIENCE);
/**
 * Keeps the order of the requests, so at(-1) is the newest body and the length tells how often the
 * path was called.
 */
const bodies = (app: MountedApp, path: string) =>
  app.standIn.requests.filter((request) => request.path === path).map(({ body }) => body);

/**
 * Waits for each text before pressing it, so one call can walk through several steps.
 */
async function press(...texts: (string | RegExp)[]) {
  for (const text of texts) await fireEvent.press(await see(text));
}

async function type(...texts: string[]) {
  for (const text of texts) {
    await fireEvent.changeText(await screen.findByLabelText('Your answer', {}, PATIENCE), text);
    await fireEvent.press(screen.getByLabelText('Send'));
  }
}

/** Next, on a step that has an answer as soon as its control shows. */
async function goOn(app: MountedApp, question: string, label = 'Next') {
  // The question is awaited first, because Next may still be enabled for the step before, and a
  // press would then hit that one.
  await see(question);
  await app.until(() => expect(screen.getByLabelText(label)).toBeEnabled());
  await press(label);
}

/** The form configuration's events, as CleverTap gets them: Mixpanel has a `language` of its own. */
function watchConfiguredEvents() {
  // Drops what was recorded before the watch began. The returned function keeps the events whose
  // name starts with "Form " and cuts them to name and data.
  cleverTap.takeCalls();
  return () =>
    cleverTap.takeCalls().flatMap(([, name, data]) => (String(name).startsWith('Form ') ? [[name, data]] : []));
}

test('the self-assessment starts on a second try, and reports its answers, an undo and the height in the windows', async () => {
  const app = await mountApp();
  // Has to precede opening the screen, since the form starts on mount. It fails one request, so
  // the retry gets through.
  app.standIn.faults.set({ path: STEPS_V2, kind: 'failing', times: 1 });
  await open('FormChat');
  await press('Try again');
  await type('Asha', '30');
  await press('Hair', 'Thinning');
  await see('How long have you noticed this?');
  await fireEvent.press(screen.getByLabelText('Undo this answer'));

  const formType = '';
  // The list is compared in full and in order. The typed name and age leave no event in it,
  // because ChatFrame sends typed text past the screen's onAnswer.
  expect((await takeEvents()).filter(([name]) => name.startsWith('Self Assessment'))).toEqual([
    [EVENT_MAP.SA_CHAT_OPEN, { 'Entry Point': '', formType }],
    [EVENT_MAP.SA_CATEGORY_VIEWED, {}],
    [EVENT_MAP.SA_CATEGORY_SUBMITTED, { Category: 'hair', formType }],
    [EVENT_MAP.SA_QUESTION, { Question: 'concern', Answer: 'Thinning', 'Answer Number': '2', formType }],
    [EVENT_MAP.SA_QUESTION_UNDO, { question: 'concern', answer: ['Thinning'], option: [2] }],
  ]);

  // Begins with the question that was just undone, which has to be answered again.
  await press('Thinning', 'A few months', 'I am not sure', 'A lot', 'No', 'Products', 'Next');
  await goOn(app, 'When was your last check-up?');
  await fireEvent.press((await screen.findAllByLabelText('uploadImageTile', {}, PATIENCE))[0]!);
  await press('Choose From Gallery');
  await goOn(app, 'Please add a photo or two. Only your doctor sees them.');
  const feet = within(await screen.findByLabelText('Feet', {}, PATIENCE)).getByTestId('wheelColumn');
  // Row 2 lies at 86. The answer expected below is 6 feet, so the list starts at 4.
  await fireEvent.scroll(feet, { nativeEvent: { contentOffset: { y: 2 * 43 } } });
  // Pressed without letting time pass, so the wheel has not come to rest. The height gets into the
  // request only because Next settles the wheels first.
  await fireEvent.press(screen.getByText('Submit & View Report'));
  await app.until(() => expect(app.route()?.name).toBe('SelfAssessmentReport'));

  expect(bodies(app, STEPS_V2).at(-1)).toMatchObject({ answer: ['6 Feet, 0 Inches'] });
  // One event in all, though the wheels may have answered more than once. Its key is the message
  // of the closing step, which is the current question at completion.
  expect(await propertiesOf(EVENT_MAP.SA_BASIC_DETAILS)).toEqual([
    { 'Thank you! I am preparing your report.': '6 Feet, 0 Inches' },
  ]);
  expect(await propertiesOf(EVENT_MAP.SA_SUBMITTED)).toMatchObject([{ Category: 'hair', formType }]);
});

describe('a finished form', () => {
  // Opens a form whose first reply is already its last, while the form configuration cannot be
  // loaded. Properties in `end` are merged over that reply.
  async function finish(end: object, kind: 'failing' | 'silent' = 'failing', route = 'FormChat') {
    const step = { question: 'done', submitForm: true, finalFormId: 'f1', ...end };
    const standIn = standInWith({ 'consult/form/v2/fetch-questions': { data: step } });
    standIn.faults.set({ path: '/portal/page/ruro/static/form-config', kind });
    const app = await mountApp({ standIn });
    await open(route);
    return app;
  }

  // A failing request ends in an error, a silent one gets no reply. Leaving may depend on neither,
  // although the completion asks for the configuration first.
  test.each(['failing', 'silent'] as const)('opens its report when the configuration is %s', async (kind) => {
    const app = await finish({}, kind);
    await app.until(() =>
      expect(app.route()).toMatchObject({ name: 'SelfAssessmentReport', params: { formId: 'f1' } }),
    );
    // The report takes the chat's place, so going back does not return to it.
    expect(app.stack()).not.toContain('FormChat');
  });

  // FormChat passes no onEnd, so the press changes nothing. The unified form runs its ending a
  // second time and reaches the cart again.
  test.each([
    ['FormChat', 'Submit & View Report', 'FormChat'],
    ['UnifiedForm', 'Next', 'Cart'],
  ])('back in a finished %s, a press on "%s" leads to %s', async (route, label, target) => {
    const end = { actionsOnComplete: [{ action: 'APP_NAV', actionData: { path: 'Cart' } }] };
    const app = await finish(end, 'failing', route);
    await app.until(() => expect(app.route()?.name).toBe('Cart'));
    await act(async () => navigationRef.goBack());
    await press(label);
    // For FormChat the route is right from the start, so waiting for it would prove nothing. The
    // pause gives a wrong navigation time to happen.
    await app.pass(500);
    expect(app.route()?.name).toBe(target);
  });
});

test('an answer that was chosen in advance can be undone and corrected', async () => {
  const ask = (question: string, isSelected: boolean) => ({
    question,
    input: 'radio',
    questionMessage: { messages: [question] },
    options: [
      { option: 1, text: 'Yes', isSelected },
      { option: 2, text: 'No' },
    ],
  });
  // Only the first question comes with a chosen option. It is sent without a press, which is how
  // the second question appears.
  const steps = [ask('Do you smoke?', true), ask('Do you sleep well?', false), ask('Do you exercise?', false)];
  const standIn = standInWith({
    // A getter, so that each read hands out the next step. A plain property would repeat the same
    // one.
    get 'consult/form/v2/fetch-questions'() {
      return { data: steps.shift() };
    },
  });
  const app = await mountApp({ standIn });
  await open('FormChat');
  await see('Do you sleep well?');
  await fireEvent.press(await screen.findByLabelText('Undo this answer', {}, PATIENCE));
  // Gives the restored question time to send its preset choice again. The count must stay at two:
  // the start and the automatic answer.
  await app.pass(2000);
  expect(bodies(app, STEPS_V2)).toHaveLength(2);
  await press('No');
  await see('Do you exercise?');
  // The correction replaces the preset: option 2 is sent, not 1.
  expect(bodies(app, STEPS_V2).at(-1)).toMatchObject({ selectedAnswers: { 'Do you smoke?': [2] } });
});

test('a chat shows its progress and a Next at rest until the first step comes', async () => {
  const app = await mountApp();
  // The start request stays open, so the frame is drawn without any response.
  app.standIn.faults.set({ path: STEPS_V2, kind: 'silent' });
  await open('FormChat');
  expect(await screen.findByLabelText('Next')).toBeDisabled();
  expect(screen.getByLabelText('Progress')).toBeOnTheScreen();
});

test('what was typed is still there when it could not be sent', async () => {
  const app = await mountApp();
  await open('FormChat');
  await see('What is your name?');
  // Set once the first question shows, so that it hits the answer and not the start. It applies to
  // one request.
  app.standIn.faults.set({ path: STEPS_V2, kind: 'dropped', times: 1 });
  await type('Asha');
  await see(FAILED);
  // The failed text comes back through the input box's draft.
  await app.until(() => expect(screen.getByLabelText('Your answer')).toHaveDisplayValue('Asha'));
});

describe('the consultation', () => {
  test('offers a guest the login at the slot, and keeps the answers', async () => {
    const app = await mountApp();
    await open('DAChat');
    await press('Hair', 'Hindi', 'No, later');
    const { date, slot } = slotAfter(2, 10);
    await fireEvent.press(await screen.findByLabelText(/^Date: /, {}, PATIENCE));
    await press(date, slot, 'Next');
    await see('Please log in.');
    await fireEvent.changeText(await screen.findByTestId('phoneNumber', {}, PATIENCE), KAVYA.phoneNumber);
    await press('Get OTP');
    await fireEvent.changeText(await screen.findByTestId('otp', {}, PATIENCE), '1234');
    await app.until(() => expect(app.route()?.name).toBe('DAChat'));
    // Date and slot are not chosen again after the login. An enabled Next shows that the choice
    // outlived the way there and back.
    await app.until(() => expect(screen.getByLabelText('Next')).toBeEnabled());
    await press('Next');
    await see(/^You are booked/);
  });

  // One chat goes through three bookings: an instant call that ends at the slot step, a slot lost
  // to another customer, and a free slot that succeeds.
  test('hands on an instant call, and a slot in its place; a taken slot leaves the step open', async () => {
    const app = await mountApp({ customer: KAVYA });
    await open('DAChat');
    await press('Hair', 'Hindi', 'Yes, call me now');
    await see('Choose a slot');
    // The body askForInstantCall prepares, sent together with the "yes" to the call.
    const instant = { immediate: true, language: 'Hindi', category: ['is_hc'], brand: 'ZV', source: 'DA' };
    expect(bodies(app, STEPS).at(-1)).toMatchObject({ bookSlotData: instant });

    // In the evening the sheet begins with tomorrow, whose date would then stand twice.
    const taken = slotAfter(2, 10);
    await fireEvent.press(screen.getByLabelText(/^Date: /));
    await press(taken.date);
    await press(taken.slot);
    // A second customer on the same server books the slot after it was chosen here and before Next
    // is pressed, so this chat learns of it only from the reply.
    const otherPhone = createPhone(app.standIn);
    await otherPhone.logIn(TARA.phoneNumber);
    await otherPhone.ask('POST', 'consult/book-slot', { ...taken, category: ['skin'] });
    await press('Next');
    await see('This slot is not free any more.');
    // Both have to hold together: the step is open again, and the lost slot is gone from the
    // choices.
    await app.until(() => {
      expect(screen.getByText('Choose a slot')).toBeTruthy();
      expect(screen.queryByText(taken.slot)).toBeNull();
    });
    expect(screen.getByLabelText('Next')).toBeDisabled();

    await press('10:10 AM-10:20 AM', 'Next');
    await see(/^You are booked/);
    // The slot overrides the earlier request for a call: immediate is now false.
    expect(bodies(app, STEPS).at(-1)).toMatchObject({ bookSlotData: { immediate: false, slot: '10:10 AM-10:20 AM' } });
    const formType = '';
    const chosen = { Category: 'hair', Language: 'Hindi', formType };
    const slot = { 'Slot Selected': '10:10 AM-10:20 AM' };
    // Checks that these events are among those sent, whatever their order and whatever else was
    // sent. Property names differ in case between events, such as Category and category, and are
    // compared exactly.
    expect(await takeEvents()).toEqual(
      expect.arrayContaining([
        [EVENT_MAP.COMMS_DA_VIEWED, { 'Entry Point': 'Consult', formType }],
        [EVENT_MAP.COMMS_DA_CATEGORY_SELECTED, { Category: 'hair', 'Entry Point': '', formType }],
        [EVENT_MAP.COMMS_DA_LANGUAGE, { Language: 'Hindi', category: 'hair', formType }],
        [EVENT_MAP.COMMS_DA_INSTANT_SELECTED, { ...chosen, IA: 'Yes' }],
        [EVENT_MAP.COMMS_DA_QUESTION, { Question: 'language', Answer: 'Hindi', Category: 'hair', formType }],
        [EVENT_MAP.COMMS_DA_BOTTOM_SHEET_OPEN, chosen],
        [EVENT_MAP.COMMS_DA_LANGUAGE_CHANGED, { 'Changed Language': 'Hindi', category: 'hair', formType }],
        [EVENT_MAP.COMMS_DA_SCHEDULE_SUBMIT, { ...chosen, ...slot }],
        [EVENT_MAP.COMMS_DA_IMAGE_FLOW_VIEWED, expect.objectContaining({ ...chosen, ...slot, Date: taken.date })],
      ]),
    );
  });

  test.each([
    ['No, take me to the shop', 'Shop'],
    ['View Treatment', 'ProductPage'],
  ])('gives way after "%s", which answers nothing', async (text, route) => {
    const app = await mountApp({ customer: KAVYA });
    await open('DAChat');
    await press('Nutrition', text);
    await app.until(() => expect(app.route()?.name).toBe(route));
    expect(app.stack()).not.toContain('DAChat');
    // The start and the answer "Nutrition" make two requests. The link itself sends none.
    expect(bodies(app, STEPS)).toHaveLength(2);
  });

  // The first chat's booking is still under way when the second chat opens, so the lookup on
  // opening finds nothing. The lookup at the slot step has to catch it.
  test('never books beside what a chat that was left has booked since', async () => {
    const app = await mountApp({ customer: KAVYA });
    const { date, slot } = slotAfter(2, 10);
    await open('DAChat');
    await press('Hair', 'Hindi', 'No, later');
    await fireEvent.press(await screen.findByLabelText(/^Date: /, {}, PATIENCE));
    await press(date, slot);
    // Slows one request, the booking. The second chat's answers come back without delay.
    app.standIn.faults.set({ path: STEPS, kind: 'slow', delay: 3000, times: 1 });
    await press('Next');
    await act(async () => navigationRef.goBack());
    await open('DAChat');
    await press('Hair', 'Hindi');
    await see('No, later');
    // Lets the booking arrive while the second chat still stands before the slot step.
    await app.pass(3000);
    await press('No, later');
    await app.until(() => expect([app.stack(), app.route()?.name]).toEqual([['Root'], 'CommsHomePage']));
  });

  // The delay is set once the question is visible, so it falls on the answer that asks for the
  // call and not on the steps before it.
  async function askForSlowCall() {
    const app = await mountApp({ customer: KAVYA });
    await open('DAChat');
    await press('Hair', 'Hindi');
    await see('Yes, call me now');
    app.standIn.faults.set({ path: STEPS, kind: 'slow', delay: 12_000, times: 1 });
    await press('Yes, call me now');
    return app;
  }

  test('takes an instant call that nobody is free for as no booking', async () => {
    const app = await askForSlowCall();
    // Half a second longer than the delay, so the reply is in.
    await app.pass(12_500);
    await see('Choose a slot');
    expect(screen.queryByText('Your appointment is booked.')).toBeNull();
  });

  test('tells who has gone back meanwhile that nobody is free to call', async () => {
    const app = await askForSlowCall();
    // One second short of the delay. The customer leaves before the reply, and the message has to
    // reach them outside the chat.
    await app.pass(11_000);
    await act(async () => navigationRef.goBack());
    expect(await see('We could not book your appointment yet. Please choose another time.')).toBeOnTheScreen();
  });

  test('goes on when nobody can tell whether there is an appointment, and says so once', async () => {
    const app = await mountApp({ customer: KAVYA });
    // Has no limit, so the lookup at the slot step fails as well. That one is made without a
    // toast, which is why the message must not show again.
    app.standIn.faults.set({ path: '/portal/consult/future-appointment', kind: 'failing' });
    await open('DAChat');
    expect(await see(UNTOLD)).toBeOnTheScreen();
    await press('Hair', 'Hindi', 'No, later');
    await see('Choose a slot');
    expect(screen.queryByText(UNTOLD)).toBeNull();
  });

  test('sends a customer who has an appointment to the consult tab', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('DAChat');
    await app.until(() => expect(app.route()?.name).toBe('CommsHomePage'));
    // The chat was replaced, so only the root is left.
    expect(app.stack()).toEqual(['Root']);
  });
});

// The columns are the route, extra appointment data and whether Next looks enabled during the
// upload. DAChat lets the button rest unless the appointment is immediate; the unified form leaves
// it enabled.
test.each([
  ['UnifiedForm', undefined, true],
  ['DAChat', undefined, false],
  ['DAChat', { immediate: true }, true],
] as const)(
  'while %s sends photos for %j, Next shows enabled: %s, and does nothing',
  async (route, given, isEnabled) => {
    const step = {
      question: 'image_upload',
      uiType: 'IMAGE_UPLOAD',
      metadata: { appointment: { scheduleToken: 'T', ...given } },
    };
    // Both paths return the photo step, since the routes do not share one.
    const standIn = standInWith({
      'consult/form/v2/fetch-questions': { data: step },
      'consult/form/fetch-questions': { data: step },
    });
    // The upload never finishes, which holds the screen in the sending state for the checks below.
    standIn.faults.set({ path: UPLOAD, kind: 'silent' });
    const app = await mountApp({ customer: KAVYA, standIn });
    await open(route);
    await fireEvent.press((await screen.findAllByLabelText('uploadImageTile', {}, PATIENCE))[0]!);
    await press('Choose From Gallery');
    await app.until(() => expect(screen.getByLabelText('Next')).toBeEnabled());
    await press('Next');
    await app.until(() => expect(bodies(app, UPLOAD)).toHaveLength(1));
    expect(screen.getByLabelText('Next').props.accessibilityState.disabled).toBe(!isEnabled);
    // Clears the events of the first press, so that the last check sees those of the second alone.
    await takeEvents();
    await press('Next');
    // Still one upload and no event: the press is dropped before the screen's own Next handler,
    // also where the button looks enabled.
    expect([bodies(app, UPLOAD).length, await takeEvents()]).toEqual([1, []]);
  },
);

// The same customer is sent away by DAChat. This form, given the same source, lets the booking
// through.
test('a form books for a customer who has an appointment', async () => {
  await mountApp({ customer: MEERA });
  const { date, slot } = slotAfter(2, 10);
  await open('UnifiedForm', { source: 'dav2' });
  await press('Hair', 'Hindi', 'No, later');
  await fireEvent.press(await screen.findByLabelText(/^Date: /, {}, PATIENCE));
  await press(date, slot, 'Next');
  expect(await see(/^You are booked/)).toBeOnTheScreen();
});

test('a form that is finished behind another screen waits with its ending', async () => {
  const app = await mountApp({ customer: KAVYA });
  await open('DAUpdatePatientDetails');
  await type('Kavya', '30', '60');
  await goOn(app, 'How tall is the patient?');
  // Waits for the last question before slowing the server, so the delay falls on the answer that
  // completes the form.
  await see('When was the last check-up?');
  app.standIn.faults.set({ path: STEPS, kind: 'slow', delay: 1000 });
  await goOn(app, 'When was the last check-up?');
  await open('Cart');
  // Longer than the delay, so the form is complete by now. It must not navigate while the cart is
  // in front.
  await app.pass(3000);
  expect(app.route()?.name).toBe('Cart');

  // Being in front again is what releases the ending.
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(app.route()?.name).toBe('CommsHomePage'));
});

test('the unified form fires its step’s events, and the one on Next still tells the answer', async () => {
  const app = await mountApp({ customer: KAVYA });
  await open('SelfAssessmentForm', { source: 'form', formSource: 'sleep', formType: 'night' });
  await press('Waking up tired');
  // Lets the events of the choice go out before they are cleared, so that what is found below
  // comes from Next.
  await app.pass(100);
  mixpanel.takeCalls();
  await press('Continue');
  await see('How tall are you?');
  // The next question is already showing, yet the event has to carry the answer of the step just
  // left.
  expect(mixpanel.takeCalls()).toContainEqual([
    'track',
    'Sleep Form Answered',
    expect.objectContaining({ answer: 'Waking up tired', option: '3', formType: 'night' }),
  ]);
});

describe('the unified form fires the configured events', () => {
  // The form type from the route is expected on each configured event, besides the data given.
  const event = (name: string, data: object = {}) => [name, expect.objectContaining({ ...data, formType: 'night' })];

  test('on its way', async () => {
    const app = await mountApp({ customer: KAVYA });
    const events = watchConfiguredEvents();
    await open('UnifiedForm', { source: 'dav2', formType: 'night', entrypoint: 'Home' });
    await press('Hair', 'English');
    await see('No, later');
    await fireEvent.press(screen.getByLabelText('Undo this answer'));
    await press('Hindi', 'No, later');
    await see('Choose a slot');
    await app.pass(100);
    // The full list in order, so an extra event would fail it. English, which was undone, brings
    // no language event; Hindi does.
    expect(events()).toEqual([
      event('Form Opened', { entrypoint: 'Home' }),
      event('Form Categories Viewed'),
      event('Form Question Undone', { question: 'language', answer: ['English'], option: [1] }),
      event('Form Language Changed', { language: 'Hindi' }),
    ]);
  });

  test('at its end', async () => {
    const app = await mountApp({ customer: KAVYA });
    const events = watchConfiguredEvents();
    await open('UnifiedForm', { source: 'updateprofile', formType: 'night', waCategory: 'is_hc' });
    await type('Kavya', '30', '60');
    await goOn(app, 'How tall is the patient?');
    await goOn(app, 'When was the last check-up?');
    // The ending has run once the form is off the stack, so its submit event can be read.
    await app.until(() => expect(app.stack()).not.toContain('UnifiedForm'));
    // Without an entry point in the route, "Consult" is reported. The category code is_hc given on
    // opening comes out as hair.
    expect(events()).toEqual([
      event('Form Opened', { entrypoint: 'Consult' }),
      event('Form Submitted', { category: 'hair' }),
    ]);
  });
});
