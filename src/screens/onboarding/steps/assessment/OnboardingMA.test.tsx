import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf, takeEvents } from '@testing/events';
import { layOut } from '@testing/layOut';
import { QueryProvider } from '@testing/queryClient';
import { faultsWhenSpoilt } from '@testing/spoil';
import { createStandIn, type StandIn } from '@testing/standIn';

import { toast } from '@/core/toast';

import { BROKEN_FORM, goalsForm, welcomeForm } from '../../../../../backend/data/onboarding/form.ts';
import { useAuthStore } from '../login/useAuthStore';
import { step } from '../step';
import { OnboardingMAContainer } from './OnboardingMAContainer';

jest.mock('@/core/errors/logError');
jest.mock('@/core/toast');

const VISITOR = { brand: 'ZV', origin: 'http://stand.in' } as const;
const PATH = '/portal/consult/form/fetch-questions';
const [FIRST, SECOND] = ['What worries you about your hair?', 'How long have you noticed this?'];
const ERROR = 'Sorry, Something went wrong!';
const onComplete = jest.fn();
let standIn: StandIn;

beforeEach(() => {
  jest.clearAllMocks();
  standIn = createStandIn();
  connectCore({ fetch: standIn.fetch });
  useAuthStore.getState().resetActionsPostLogin();
});

async function show(sent: object) {
  // The payload goes through the same `step` reader that supplies the container's types, so the
  // tests start from raw server data.
  const stepData = step(sent)!;
  await render(<OnboardingMAContainer data={stepData.data} stepData={stepData} flowId="f" onComplete={onComplete} />, {
    wrapper: QueryProvider,
  });
  await layOut();
}
const tap = async (text: string) => fireEvent.press(await screen.findByText(text));
const back = () => fireEvent.press(screen.getByLabelText('Back'));
/**
 * Reads the bodies of the actions that wait for the login; undefined when the store has none.
 */
const held = () => useAuthStore.getState().actionsPostLogin?.map(({ actionData }) => actionData?.endpointBody);
const lastBody = () => standIn.requests.at(-1)?.body as { formId: string };

test('the answers end the step with a claim that waits for the login; one that was taken back is not sent', async () => {
  await show(welcomeForm(VISITOR));
  await tap('Hair');
  await tap('Dandruff');
  await screen.findByText(SECOND);
  await back();
  // The first answer is given anew after going back: "Dandruff" was option 3, "Thinning" is option
  // 2. The last request must therefore carry `concern: [2]`, while the back event still reports
  // the 3.
  for (const option of ['Thinning', 'A few months', 'No']) await tap(option);

  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
  expect(lastBody()).toMatchObject({ selectedAnswers: { concern: [2], since: [2], family: [2] } });
  expect(held()).toEqual([{ formId: lastBody().formId, type: 'miniassessment' }]);
  expect((await takeEvents()).filter(([name]) => /^Mini Assessment (Viewed|Back|Completed)/.test(name))).toMatchObject([
    ['Mini Assessment Viewed', { category: 'hair', from: 'onboarding', flowId: 'f' }],
    ['Mini Assessment Back Clicked', { previousAnswers: [{ concern: [{ id: 3, question: 'concern' }] }] }],
    ['Mini Assessment Completed', { Category: 'hair', flowId: 'f' }],
  ]);
});

test('the footer link ends the step once, without a form', async () => {
  await show(welcomeForm(VISITOR));
  await tap('Log in');
  // The second tap would end the step again if the container didn't remember that it has finished.
  await tap('Log in');
  expect(onComplete).toHaveBeenCalledTimes(1);
  // One action is still held, but with an empty body, because no claim was handed over.
  expect(held()).toEqual([{}]);
});

test('several choices go with the button, and still stand after a failure', async () => {
  await show(goalsForm(VISITOR));
  await tap('Hair');
  expect(await screen.findByTestId('continueCta')).toBeDisabled();
  // Set after the first question has loaded, so the single failure hits the sending of the answer.
  standIn.faults.set({ path: PATH, kind: 'failing', times: 1 });
  await tap('Hair fall');
  await tap('Continue');
  await waitFor(() => expect(toast).toHaveBeenCalledWith('warning', expect.any(String)));

  // "Hair fall" is not tapped again. That the request carries 1 beside the new 3 proves the choice
  // survived the failure.
  for (const text of ['Dandruff', 'Continue']) await tap(text);
  await screen.findByText('What have you tried so far?');
  expect(lastBody()).toMatchObject({ questionNumber: 1, selectedAnswers: { concern: [1, 3] } });
});

test('a failed first question can be tried again, and back leads to the categories', async () => {
  await show(welcomeForm(VISITOR));
  standIn.faults.set({ path: PATH, kind: 'failing', times: 1 });
  await tap('Hair');
  await screen.findByText(ERROR);
  await tap('Try again');
  await screen.findByText(FIRST);
  // Back from the first question unmounts it, and choosing the category again has to load it anew.
  await back();
  await layOut();
  await tap('Hair');
  expect(await screen.findByText(FIRST)).toBeOnTheScreen();
});

/** Answers each request for a question with the next of these; without one it fails. */
function serve(...steps: (object | Promise<object> | undefined)[]) {
  const fetch = jest.fn(async () => {
    // A step may be a promise, which keeps the request open until the test resolves it.
    const data = await steps.shift();
    return Response.json({ data: { data } }, { status: data ? 200 : 500 });
  });
  connectCore({ fetch });
  return fetch;
}
/**
 * The option reads "Yes" in every question, so the tests tell questions apart by their titles.
 */
const question = (title: string, option: object = {}, more: object = {}) => ({
  question: title,
  finalFormId: 'f1',
  header: { title },
  options: [{ option: 1, text: 'Yes', ...option }],
  ...more,
});

test('an option chosen in advance is sent at once, but not again after a failure or on the way back', async () => {
  // Three requests in all: the first brings "One", the second sends its preselected option and
  // fails, the third follows the tap and brings "Two". Going back shows "One" without a fourth.
  const fetch = serve(question('One', { isSelected: true }), undefined, question('Two'));
  await show(welcomeForm(VISITOR));
  await tap('Hair');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  await tap('Yes');
  await screen.findByText('Two');
  await back();
  expect(screen.getByText('One')).toBeOnTheScreen();
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('while a request runs, back leads from the first question to the categories, from a later one after a while', async () => {
  // Never settles, so it stands for a request that gets no answer.
  const silence = new Promise<object>(() => undefined);
  const third = Promise.withResolvers<object>();
  serve(silence, question('One'), question('Two'), third.promise, silence);
  await show(welcomeForm(VISITOR));
  await tap('Hair');
  await back();
  await layOut();
  await tap('Hair');
  await tap('Yes');
  await screen.findByText('Two');
  await tap('Yes');
  // Two questions are loaded and the request is still young, so this press must do nothing;
  // "Three" then arrives as usual.
  await back();
  await act(async () => third.resolve(question('Three')));
  await screen.findByText('Three');

  // Faked only from here, as the steps before wait in real time. After 9 seconds without an answer
  // the same press leads to the categories.
  jest.useFakeTimers();
  await fireEvent.press(screen.getByText('Yes'));
  await act(() => jest.advanceTimersByTimeAsync(9000));
  await back();
  jest.useRealTimers();
  await layOut();
  expect(screen.getByText('Hair')).toBeOnTheScreen();
});

// The columns are the title, additions to the first and to the second question, the expected
// number of endings and the expected "Done" events. An empty list demands that there are none,
// since `toMatchObject` compares the length of arrays.
test.each([
  ['a button’s action ends the step', { buttonCta: { actionObj: { action: 'APP_NAV' } } }, {}, 1, []],
  [
    'a report without an action does not, and tells of the answer before it',
    {},
    { submitForm: true, finalReport: { eventName: 'Done' } },
    0,
    [{ selectedOptions: [{ id: 1, text: 'Yes', question: 'One' }] }],
  ],
])('%s', async (_, first, second, endings, reports) => {
  serve(question('One', {}, first), question('Two', {}, second));
  await show(welcomeForm(VISITOR));
  await tap('Hair');
  await tap('Yes');
  await screen.findByText('Two');
  expect(onComplete).toHaveBeenCalledTimes(endings);
  expect(await propertiesOf('Done')).toMatchObject(reports);
});

// One payload is malformed, the other has no data at all. Both must still leave a way forward, as
// back here calls `onComplete` directly.
test.each([BROKEN_FORM.brokenForm, { type: 'ONBOARDING_MINI_ASSESSMENT' }])(
  'without a category to choose, the error view leads on',
  async (sent) => {
    await show(sent);
    expect(screen.getByText(ERROR)).toBeOnTheScreen();
    await back();
    expect(onComplete).toHaveBeenCalledTimes(1);
  },
);

test('no spoilt field breaks the step', async () => {
  const { data, ...rest } = step(welcomeForm({ ...VISITOR, brand: 'RV' }))!;
  // Puts the same `data` into both props, so that a spoilt value reaches the step by either way.
  const Step = (props: { data: unknown }) => <OnboardingMAContainer {...props} stepData={{ ...rest, data }} />;
  expect(await faultsWhenSpoilt(<Step data={{ ...data, actions: [] }} />, { wrapper: QueryProvider })).toEqual([]);
});
