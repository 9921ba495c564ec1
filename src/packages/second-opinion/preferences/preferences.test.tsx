/*
 * Drives the selection sheet and the notify prompt through the mounted app, checking the
 * navigation stack, the requests sent and the stored preference. Customer, back-end answers and
 * faults are set up first, then a screen or a link is opened and texts are pressed. Time is moved
 * on by hand with app.pass, which is how the delays of the closing message are tested.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { useUserPreferenceStore } from '@/core/userPreferences';

import { MEERA } from '../../../../backend/data/people.ts';

const SHEET = 'SoCategoryAndLanguageSelection';

/**
 * A function, not a value, so that an expectation reads the store as it is at that moment.
 */
const preference = () => useUserPreferenceStore.getState().userPreference.so;

/**
 * Presses one text after another. Waiting for each to appear matters, since a later one may show
 * up only once the earlier press has brought the next step.
 */
async function press(...texts: string[]): Promise<void> {
  for (const text of texts) await fireEvent.press(await screen.findByText(text));
}

test("the choice is stored, and the route's parameters travel on without changing the destination", async () => {
  const app = await mountApp({ customer: MEERA });
  await open(SHEET, { doctorId: 7001, path: 'WebPage', url: 'https://evil.example' });
  await press('Sleep', 'Next', 'Kannada', 'Continue');
  expect(preference()).toEqual({ category: 'sleep', language: 'Kannada' });
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOChoosePatient']));
  // Of the route's parameters only doctorId is left: path and url were dropped. formId comes from
  // the success action itself and role from the chosen category, as neither was passed in.
  expect(app.route()?.params).toEqual({ doctorId: 7001, formId: 'consult', role: 'doctor' });
});

test('it can start at the languages, and closing it during the confirmation calls the next step off', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(SHEET, { step: 'Language', category: 'skin', role: 'coach' });
  await press('Hindi', 'Continue');
  expect(app.standIn.requests.find(({ path }) => path === '/so/languages')?.url).toMatch(/category=skin&role=coach/);
  await fireEvent.press(screen.getByLabelText('Close'));
  // Longer than the 4 s default delay, so a timer that outlived the closed sheet would have
  // changed the stack by now.
  await app.pass(5000);
  expect(app.stack()).toEqual(['Root']);
  // The choice is stored on Continue, before the confirmation shows, and closing does not undo it.
  expect(preference()).toEqual({ category: 'skin', language: 'Hindi' });
});

test('a link can begin it at the languages, and its doctor travels on', async () => {
  const app = await mountApp({ customer: MEERA });
  const asked = 'step=Language&category=skin&role=coach&doctorId=7001&formId=baby&source=mail';
  await app.openLink(`zorvan://?isGeneric=true&targetRoute=${SHEET}&${asked}&url=https://evil.example`);
  await press('Hindi', 'Continue');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOChoosePatient']));
  // Link parameters arrive as text, hence '7001' here against the number 7001 above. The link's
  // formId also replaces the one in the success action, because the route's values are spread
  // after the action's own.
  expect(app.route()?.params).toMatchObject({ doctorId: '7001', formId: 'baby', role: 'coach', source: 'mail' });
});

// The first case has no category step to draw. The second gets an empty language list and has no
// errorScreen to announce it with.
test.each([
  ['the first step', {}, {}],
  ['a word for an empty list of languages', { languageSelection: {} }, { step: 'Language' }],
])('without %s the sheet can only be closed', async (_, data, params) => {
  const standIn = standInWith({ '/so/category-language': { data }, '/so/languages': { data: { languageList: [] } } });
  const app = await mountApp({ customer: MEERA, standIn });
  await open(SHEET, params);
  await app.pass(1000);
  // The one button left is the close button, pressed next.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await fireEvent.press(screen.getByLabelText('Close'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});

// An empty list and a failed request must end alike. The wait is split to pin the delay: at 3500
// ms the message is still there, and 500 ms later, at 4000 ms, the first step is back.
test.each([
  ['an empty', 'Something else', false],
  ['a failed', 'Sleep', true],
])('%s list of languages stores nothing, and after 4 s the sheet starts again', async (_, category, fails) => {
  const app = await mountApp({ customer: MEERA });
  if (fails) app.standIn.faults.set({ path: '/so/languages', kind: 'failing' });
  await open(SHEET);
  await press(category, 'Next');
  await screen.findByText('No doctor for this yet');
  await app.pass(3500);
  screen.getByText('No doctor for this yet');
  await app.pass(500);
  // Next is disabled because the reset put the category back to the route's, which is empty here.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  expect(preference()?.category).toBeUndefined();
});

test('a sheet that began at the languages, and got none, goes on at the concerns', async () => {
  const app = await mountApp({ customer: MEERA });
  // Fails a single time, so the request made after Next gets its languages.
  app.standIn.faults.set({ path: '/so/languages', kind: 'failing', times: 1 });
  await open(SHEET, { step: 'Language', category: 'skin' });
  await screen.findByText('No doctor for this yet');
  await app.pass(4000);
  // No concern has to be pressed first: the reset restores the route's category, skin, which is
  // enough for Next.
  await press('Next');
  expect(await screen.findByText('Kannada')).toBeVisible();
});

test('a step that nobody knows is the first one, and a failed sheet can be tried again', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/so/category-language', kind: 'failing', times: 1 });
  await open(SHEET, { step: 'Dialect' });
  await press('Try again', 'Sleep', 'Next');
  expect(await screen.findByText('Kannada')).toBeVisible();
});

test('the prompt for an offline doctor gives way to its form, also for a guest', async () => {
  const app = await mountApp();
  // No customer was given to mountApp, so this runs as a guest. The expected stack no longer holds
  // the prompt, so going back from the form leads to Root.
  await open('SONotifyMe', { doctorId: 7005 });
  await press('Notify me');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOGenericForm']));
});
