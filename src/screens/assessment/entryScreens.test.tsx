import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { standInBackButton } from '@testing/backButton';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mixpanel } from '@/platform/marketing/mixpanel';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../backend/data/people.ts';
import { readMiniAssessmentParams } from './mini/miniAssessmentParams';

const QUESTIONS = '/portal/consult/form/fetch-questions';

/**
 * The async callback makes act wait until the updates that follow from going back have settled.
 */
const goBack = () => act(async () => navigationRef.goBack());
/**
 * Waits for the text to appear, so each press also checks that the screen before it has come.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const claims = (app: MountedApp) => app.standIn.requests.filter(({ path }) => path.endsWith('/claim-form'));

/** The events with such a name since the last look, as Mixpanel gets them. */
async function reported(app: MountedApp, pattern: RegExp) {
  // Gives events that are still on their way time to go out before the calls are taken. An empty
  // array in flatMap leaves a call out, so filtering and reshaping to name and data take one pass.
  await app.pass(100);
  return mixpanel.takeCalls().flatMap(([, name, data]) => (pattern.test(String(name)) ? [[name, data]] : []));
}

// Drops what an earlier test left behind, so that a test sees only its own events. The void keeps
// the calls from being returned to Jest, which accepts only a promise or nothing from a hook.
beforeEach(() => void mixpanel.takeCalls());

/**
 * Answers one question for each option, in order: two options make four presses. The options can't
 * be pressed at once, since the next question shows only after the last answer has been taken.
 */
async function answer(...options: string[]) {
  for (const option of options) {
    await press(option);
    await press('Continue');
  }
}

describe('the mini assessment', () => {
  // The second text is JSON that breaks off. Reading it must not throw but give an empty category,
  // with the source still filled in.
  test.each([
    ['{"category":"Weight"}', 'Weight'],
    ['{"category"', ''],
  ])('reads the parameters %s', (given, category) => {
    expect(readMiniAssessmentParams(given)).toMatchObject({ category, source: 'miniassessment' });
  });

  test('goes on after a failed start and a failed answer, and waits with its result until it is in front', async () => {
    const app = await mountApp({ customer: MEERA });
    const { faults } = app.standIn;
    // The start and the answers go to the same path, so the moment decides which of them fails:
    // set before the screen opens, the fault hits the start. With times at 1 the retry gets
    // through.
    faults.set({ path: QUESTIONS, kind: 'failing', times: 1 });
    await open('MiniAssessment', { category: 'hair' });
    await press('Try again');
    await screen.findByText('Hair fall');
    // Nothing is selected yet, and the button stays disabled until something is.
    expect(screen.getByTestId('continueCta')).toBeDisabled();

    faults.set({ path: QUESTIONS, kind: 'failing', times: 1 });
    await answer('Hair fall');
    await screen.findByText('We could not send your answer. Please try again.');
    // No option is pressed again here: the selection outlives the failed answer, so Continue alone
    // sends it once more.
    await press('Continue');
    await answer('A few weeks');
    await press('Yes');
    // The delay leaves time to open the cart while the last answer is under way, so the result
    // comes when the assessment is no longer in front.
    faults.set({ path: QUESTIONS, kind: 'slow', delay: 1000 });
    await press('Continue');
    await open('Cart');
    await app.until(() => expect(claims(app)).toHaveLength(1));
    // The claim has gone out, yet the stack is as it was: the result must not push a page over the
    // cart.
    expect(app.stack()).toEqual(['Root', 'MiniAssessment', 'Cart']);

    await goBack();
    // Once in front again, the assessment gives its place to the product page. The count below
    // shows that coming back doesn't claim a second time.
    await app.until(() => expect(app.stack()).toEqual(['Root', 'ProductPage']));
    expect(claims(app)).toHaveLength(1);
  });

  test('goes back a question by the phone’s key too, and is left from the first one', async () => {
    const pressBackKey = standInBackButton();
    const app = await mountApp({ customer: MEERA });
    await open('MiniAssessment', { category: 'Hair' });
    await answer('Hair fall');
    await screen.findByText('A few weeks');
    await pressBackKey();
    await screen.findByText('Hair fall');
    expect(app.route()?.name).toBe('MiniAssessment');
    // The first question is showing now, so the same key leaves the screen instead of going back a
    // question.
    await pressBackKey();
    await app.until(() => expect(app.stack()).toEqual(['Root']));
  });

  test('doesn’t keep its customer while an answer is on its way for long', async () => {
    const pressBackKey = standInBackButton();
    const app = await mountApp({ customer: MEERA });
    await open('MiniAssessment', { category: 'Hair' });
    await answer('Hair fall');
    await screen.findByText('A few weeks');
    app.standIn.faults.set({ path: QUESTIONS, kind: 'silent' });
    await answer('A few weeks');
    // Pressed while the answer has only just been sent, the key does nothing. After the wait below
    // it leaves the screen, although no answer ever came.
    await pressBackKey();
    expect(app.route()?.name).toBe('MiniAssessment');
    await app.pass(9000);
    expect(screen.getByLabelText('Back')).toBeOnTheScreen();
    await pressBackKey();
    await app.until(() => expect(app.stack()).toEqual(['Root']));
    // Leaving in this way is no step back to a question, so no such event may go out.
    expect(await reported(app, /^Mini Assessment Back/)).toEqual([]);
  });

  test('reports its opening, a step back and its end', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('MiniAssessment', { category: 'Hair', from: 'Home' });
    await answer('Hair fall');
    // Selects without Continue, so the step back happens on the second question with an option
    // chosen. That is why the event below has "A few weeks" as selected and "Hair fall" among the
    // previous answers.
    await press('A few weeks');
    await fireEvent.press(screen.getByLabelText('Back'));
    await answer('Dandruff', 'A few weeks', 'Yes');
    await app.until(() => expect(app.route()?.name).toBe('ProductPage'));
    // Matching an array also checks its length and order, so exactly these four events must come,
    // in this order. The category was given as "Hair" and is reported in lower case.
    expect(await reported(app, /^Mini Assessment (Viewed|Back|Completed|Result)/)).toMatchObject([
      [EVENT_MAP.MINI_ASSESSMENT_VIEWED, { category: 'hair', from: 'Home' }],
      [
        EVENT_MAP.MINI_ASSESSMENT_BACK_CLICKED,
        {
          category: 'hair',
          selectedOptions: [{ text: 'A few weeks', question: 'since' }],
          previousAnswers: [{ concern: [{ id: 1, text: 'Hair fall', question: 'concern' }] }],
        },
      ],
      [
        EVENT_MAP.MINI_ASSESSMENT_COMPLETE,
        { Category: 'hair', 'Diagnosis category': 'hair', 'Redirection PDP': expect.stringMatching(/./) },
      ],
      ['Mini Assessment Result', { selectedOptions: [{ text: 'Yes' }] }],
    ]);
  });

  test('closes when a guest comes back from the login without logging in', async () => {
    // Mounted without a customer, the app has a guest, who meets the login after the last answer.
    const app = await mountApp();
    await open('MiniAssessment', { category: 'hair' });
    await answer('Hair fall', 'A few weeks', 'Yes');
    await screen.findByText('Enter Your Phone Number');
    await goBack();
    await app.until(() => expect(app.stack()).toEqual(['Root']));
    expect(claims(app)).toEqual([]);
  });
});

test('the self-assessment home can be tried again, is skipped once, and reports only a start by hand', async () => {
  const app = await mountApp();
  app.standIn.faults.set({ path: '/portal/page/ruro/static/self-assessment-home', kind: 'failing', times: 1 });
  await open('SelfAssessmentHome', { skipHome: true, fromScreen: 'Home' });
  await press('Try again');
  await app.until(() => expect(app.route()?.name).toBe('FormChat'));
  // Going back must stay on the home page. Were the skip to run again, the customer could never
  // get past the form to the screen before it.
  await goBack();
  await screen.findByText('Start assessment');
  expect(app.route()?.name).toBe('SelfAssessmentHome');

  await press('Start assessment');
  // One view is reported at the opening without a page and one when the retry brings it. The start
  // link was followed twice, but only the press counts as a start.
  expect(await reported(app, /^Form /)).toMatchObject(
    [EVENT_MAP.FORM_VIEWED, EVENT_MAP.FORM_VIEWED, EVENT_MAP.FORM_STARTED].map((key) => [key, { Page: 'Home' }]),
  );
});

test('the self-assessment home is blank without sections', async () => {
  // The banner is there but has nothing in it, which counts as no section at all.
  const standIn = standInAnswering({ 'page/ruro/static/self-assessment-home': { sections: { banner: {} } } });
  const app = await mountApp({ standIn });
  await open('SelfAssessmentHome');
  expect(await reported(app, /^Form /)).toHaveLength(2);
  expect(screen.queryByRole('button', { name: /Try again|Start/ })).toBeNull();
});

test('the upload screen tells of page data that it could not get', async () => {
  const app = await mountApp({ customer: MEERA });
  // Without a number of times the fault stays for every request to this path.
  app.standIn.faults.set({ path: '/portal/consult/ruro/image-upload-data', kind: 'failing' });
  await open('UploadImages');
  await screen.findByText('There was some error while fetching data, Please try again after some time!');
  expect(screen.getByText('Something went wrong. Please try again later.')).toBeOnTheScreen();
  expect(screen.queryByTestId('uploadImageTile')).toBeNull();
});

test.each([
  ['Habit', 'Home'],
  ['CONSULT', 'CommsHomePage'],
])('after photos from "%s" going on tells the caller and leads to %s', async (from, target) => {
  const app = await mountApp({ customer: MEERA });
  const onSuccessCallback = jest.fn();
  await open('UploadImagesSuccess', {
    from,
    onSuccessCallback,
    analyticsData: { eventData: { task: 'photo' } },
    uploadImagesSuccessScreenData: { continueCtaLabel: 'Go on' },
  });
  await press('Go on');
  await app.until(() => expect(app.route()?.name).toBe(target));
  expect(onSuccessCallback).toHaveBeenCalledTimes(1);
  expect(await reported(app, /^Image Upload /)).toMatchObject([[EVENT_MAP.IMAGE_UPLOAD_SUCCESS, { task: 'photo' }]]);
  // The success screen must be off the stack, or going back would lead to it again.
  expect(app.stack()).not.toContain('UploadImagesSuccess');
});
