import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { createPhone } from '@testing/phone';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mixpanel } from '@/platform/mixpanel';
import { analytics } from '@/utils/analytics';

import { slotAfter } from '../../../../backend/calendar.ts';
import { KAVYA, MEERA, TARA } from '../../../../backend/data/people.ts';

const [STEPS, STEPS_V2] = ['/portal/consult/form/fetch-questions', '/portal/consult/form/v2/fetch-questions'];
const PATIENCE = { timeout: 5000, interval: 250 };
const FAILED = 'We could not send your answer. Please try again.';

const open = (name: string, params?: object) => act(async () => navigationRef.navigate(name, params));
const see = (text: string | RegExp) => screen.findByText(text, {}, PATIENCE);
const bodies = (app: MountedApp, path: string) =>
  app.standIn.requests.filter((request) => request.path === path).map(({ body }) => body);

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
  await see(question);
  await app.until(() => expect(screen.getByLabelText(label)).toBeEnabled());
  await press(label);
}

function watchEvents(prefix: string) {
  const trigger = jest.spyOn(analytics, 'trigger');
  trigger.mockClear();
  return () => trigger.mock.calls.filter(([key]) => key.startsWith(prefix)).map(([key, data]) => [key, data ?? {}]);
}

test('the self-assessment starts on a second try, and reports its answers and an undo', async () => {
  const app = await mountApp();
  const events = watchEvents('SA_');
  app.standIn.faults.set({ path: STEPS_V2, kind: 'failing', times: 1 });
  await open('FormChat');
  await press('Try again');
  await type('Asha', '30');
  await press('Hair', 'Thinning');
  await see('How long have you noticed this?');
  await fireEvent.press(screen.getByLabelText('Undo this answer'));

  expect(events()).toEqual([
    ['SA_CHAT_OPEN', {}],
    ['SA_CATEGORY_VIEWED', {}],
    ['SA_CATEGORY_SUBMITTED', { category: 'hair' }],
    ['SA_QUESTION', { question: 'concern', answer: 'Thinning', option: '2' }],
    ['SA_QUESTION_UNDO', { question: 'concern', answer: ['Thinning'], option: [2] }],
  ]);
});

describe('the consultation', () => {
  test('hands on an instant call, and a slot in its place; a taken slot leaves the step open', async () => {
    const app = await mountApp({ customer: KAVYA });
    const events = watchEvents('COMMS_DA_');
    await open('DAChat');
    await press('Hair', 'Hindi', 'Yes, call me now');
    await see('Choose a slot');
    const instant = { immediate: true, language: 'Hindi', category: ['is_hc'], brand: 'ZV', source: 'DA' };
    expect(bodies(app, STEPS).at(-1)).toMatchObject({ bookSlotData: instant });

    const taken = slotAfter(1, 10);
    await fireEvent.press(screen.getByLabelText(/^Date: /));
    await press(taken.date);
    await press(taken.slot);
    const otherPhone = createPhone(app.standIn);
    await otherPhone.logIn(TARA.phoneNumber);
    await otherPhone.ask('POST', 'consult/book-slot', { ...taken, category: ['skin'] });
    await press('Next');
    await see(FAILED);
    await app.until(() => {
      expect(screen.getByText('Choose a slot')).toBeTruthy();
      expect(screen.queryByText(taken.slot)).toBeNull();
    });
    expect(screen.getByLabelText('Next')).toBeDisabled();

    await press('10:10 AM-10:20 AM', 'Next');
    await see(/^You are booked/);
    expect(bodies(app, STEPS).at(-1)).toMatchObject({ bookSlotData: { immediate: false, slot: '10:10 AM-10:20 AM' } });
    expect(events()).toEqual(
      expect.arrayContaining([
        ['COMMS_DA_VIEWED', { entrypoint: 'Consult' }],
        ['COMMS_DA_CATEGORY_SELECTED', { category: 'hair' }],
        ['COMMS_DA_LANGUAGE', { language: 'Hindi' }],
        ['COMMS_DA_INSTANT_SELECTED', { iaSelected: 'Yes' }],
        ['COMMS_DA_QUESTION', { question: 'language', answer: 'Hindi' }],
        ['COMMS_DA_BOTTOM_SHEET_OPEN', {}],
        ['COMMS_DA_LANGUAGE_CHANGED', { language: 'Hindi' }],
        ['COMMS_DA_SCHEDULE_SUBMIT', { slot: '10:10 AM-10:20 AM' }],
        ['COMMS_DA_IMAGE_FLOW_VIEWED', expect.objectContaining({ appointmentDate: taken.date })],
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
    expect(bodies(app, STEPS)).toHaveLength(2);
  });

  test('sends a customer who has an appointment away', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('DAChat');
    await app.until(() => expect(app.stack()).not.toContain('DAChat'));
  });
});

test('a form that is finished behind another screen waits with its ending', async () => {
  const app = await mountApp({ customer: KAVYA });
  await open('DAUpdatePatientDetails');
  await type('Kavya', '30', '60');
  await goOn(app, 'How tall is the patient?');
  await see('When was the last check-up?');
  app.standIn.faults.set({ path: STEPS, kind: 'slow', delay: 1000 });
  await goOn(app, 'When was the last check-up?');
  await open('Cart');
  await app.pass(3000);
  expect(app.route()?.name).toBe('Cart');

  await act(async () => navigationRef.goBack());
  await app.until(() => expect(app.route()?.name).not.toBe('DAUpdatePatientDetails'));
});

test('the unified form fires its step’s events, and the one on Next still tells the answer', async () => {
  const app = await mountApp({ customer: KAVYA });
  await open('SelfAssessmentForm', { source: 'form', formSource: 'sleep', formType: 'night' });
  await press('Waking up tired');
  await app.pass(100);
  mixpanel.takeCalls();
  await press('Continue');
  await see('How tall are you?');
  expect(mixpanel.takeCalls()).toContainEqual([
    'track',
    'Sleep Form Answered',
    expect.objectContaining({ answer: 'Waking up tired', option: '3', formType: 'night' }),
  ]);
});
