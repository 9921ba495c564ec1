import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { TASK_IDS } from '../../../backend/habits/routines.ts';
import { type Customer, journey } from '../../journey.ts';
import { pressTwice } from '../../paying.ts';
import { scrollTo } from '../../scrolling.ts';

const REFUSED = 'Something went wrong. Please try again later.';

/** Opens the day's tasks, and returns what the app posts to addresses like `watched`. */
async function arrive({ goTo, logIn, open, page, see }: Customer, watched: RegExp) {
  const posts: { path: string; body: unknown }[] = [];
  page.on('request', (request) => {
    const path = watched.exec(request.url())?.[0];
    if (path && request.method() === 'POST') posts.push({ path, body: request.postDataJSON() });
  });
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('HabitHome');
  await see('Your tasks today');
  return posts;
}

async function pressFurtherDown({ page, tap }: Customer, text: string): Promise<void> {
  await scrollTo(page, text);
  await tap(text);
}

/** Drags the thumb of a rail by a share of its length. */
async function swipe({ page }: Customer, title: string, share: number): Promise<void> {
  const rail = page.getByRole('button', { name: title }).filter({ visible: true });
  await scrollTo(page, rail);
  // It waits until the thumb stands still.
  const thumb = rail.getByTestId('DefaultThumbIcon');
  await thumb.hover();
  const [{ x, y, height }, { width }] = [(await thumb.boundingBox())!, (await rail.boundingBox())!];
  await page.mouse.down();
  await page.mouse.move(x + height / 2 + share * (width - height), y + height / 2, { steps: 8 });
  await page.mouse.up();
}

journey(
  'habit boosts: a task unlocks the swipe, each boost is claimed once, and refusals can be repeated',
  async (customer) => {
    const { backend, page, see, tap } = customer;
    const claims = await arrive(customer, /boosts\/\w+$/);
    const { faults } = await backend('ZV');

    await pressFurtherDown(customer, 'I did it');
    await swipe(customer, 'Swipe to claim', 0.3);
    await page.waitForFunction(() =>
      [...document.querySelectorAll('[data-testid=SwipeThumb]')].every((thumb) => thumb.clientWidth < 60),
    );
    deepEqual(claims, []);
    await swipe(customer, 'Swipe to claim', 0.95);
    await see('Boost claimed');
    deepEqual(claims, [{ path: 'boosts/routine', body: {} }]);

    for (const [path, label, success] of [
      ['growth/boosts/bonus', 'Get bonus', '5 points added to your wallet'],
      ['growth/activities/water', 'I drank it', 'Noted'],
    ] as const) {
      faults.set({ path: `/portal/${path}`, method: 'POST', kind: 'failing' });
      await scrollTo(page, label);
      await Promise.all([page.waitForResponse(`**/${path}`), tap(label)]);
      await see(REFUSED);
      await page.getByRole('button', { name: label, disabled: false }).getByText(label).waitFor();
      equal(await page.getByText(success, { exact: true }).count(), 0);
      faults.clear();
      await tap(label);
      await see(success);
    }
    await tap('Add one');
    await see('In your cart');

    await swipe(customer, 'Swipe to boost', 0.95);
    await see('Boosted!');
    await tap('Lovely');
    await scrollTo(page, 'You have claimed this boost for today.');
    equal(await page.getByText('Swipe to boost').count(), 0);
  },
);

journey(
  'habit boosts: the details count down, and the questionnaire begins anew after a failed request',
  async (customer) => {
    const { backend, page, see, tap } = customer;
    const posts = await arrive(customer, /fetch-questions/);
    const { faults } = await backend('ZV');

    await tap('I took them');
    await see('5 tasks pending');
    await pressFurtherDown(customer, 'Routine boost: 15 points');
    await see('Claim your points');
    await page.getByRole('timer').filter({ visible: true }).getByText('Ends in').waitFor();
    await tap('Go to my tasks');
    await page.getByText('Claim your points').waitFor({ state: 'detached' });

    async function answerTwoQuestions() {
      await see('Your tasks today');
      await pressFurtherDown(customer, 'Answer');
      await tap('Most days');
      await pressTwice(page.getByRole('button', { name: 'Next' }));
      await tap('Too little time');
      await tap('I forgot');
    }
    await answerTwoQuestions();
    faults.set({ path: '/portal/growth/fetch-questions', kind: 'failing' });
    await tap('Next');
    await see('Sorry, Something went wrong!');
    faults.clear();
    await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
    await answerTwoQuestions();
    await tap('Next');
    await page.getByPlaceholder('Enter Some Text').fill('Calm');
    await tap('Next');
    await tap('Back to my tasks');
    await see('4 tasks pending');
    await scrollTo(page, page.getByTestId(`habitTask-${TASK_IDS.questionnaire}`).getByText('Done'));

    const first = { series: ['weekly'], days: ['most'] };
    const second = { questionNumber: 2, selectedAnswers: { ...first, hurdles: ['time', 'forgot'] } };
    const untilFailure = [{}, { questionNumber: 1, selectedAnswers: first }, second];
    const third = { questionNumber: 3, selectedAnswers: { ...second.selectedAnswers, word: ['said'] } };
    deepEqual(
      posts.map(({ body }) => body),
      [...untilFailure, ...untilFailure, third],
    );
  },
);
