import { equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';

const QUESTION = 'Why do I have hair fall in winter?';

journey(
  'a search without hits leads to asking, which offers similar questions, outlasts a failure and ends on the one home',
  async ({ backend, goTo, logIn, open, page, see, tap }) => {
    const field = (label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true });
    const { faults } = await backend('ZV');
    await open('ZV');
    await logIn(MEERA.phoneNumber);
    await goTo('SecondOpinion');
    await see('What can I do about hair fall after a shower?');
    faults.set({ path: '/so/questions', method: 'POST', kind: 'failing', times: 1 });
    await tap('Search what others have asked');
    await field('Search questions').fill('hair fall in winter');
    await see('There are no similar questions. Do you want to ask a doctor?');
    await tap('Ask Question');

    await field('Your question').fill('Why do I have hair fall');
    await see('Similar questions');
    await tap('What can I do about hair fall after a shower?');
    await see('Book Consultation');
    await tap('Back');
    await field('Your question').fill(QUESTION);
    await field('Tell us more').fill('It begins every November.');
    await tap('Choose a concern');
    await page.getByRole('radio', { name: 'Hair', exact: true }).click();
    await page.getByRole('radiogroup').waitFor({ state: 'detached' });
    await tap('Submit');
    await see('Something went wrong. Please try again after sometime.');
    equal(await field('Your question').inputValue(), QUESTION);

    await tap('Submit');
    await see('Search what others have asked');
    await see(QUESTION);
    // Covered screens stay in the page, so a second home would count.
    equal(await page.getByText('Search what others have asked').count(), 1);
    await goTo('SOMyQuestions');
    await see('My Questions');
    await see(QUESTION);
  },
);

journey(
  "an expert's profile shows all pages of answers under a tab bar that sticks; the search recovers from a failure",
  async ({ backend, goTo, open, page, see, tap }) => {
    const { faults } = await backend('RV');
    await open('RV');
    faults.set({ path: '/so/config', kind: 'failing', times: 1 });
    await goTo('SOSearchQuestions');
    await see('Something went wrong');
    await tap('Try again');
    await page.getByTestId('questionCard').first().waitFor();

    await goTo('SecondOpinion', { screen: 'experts' });
    await tap('Dr. Ananya Rao');
    await tap('Questions Answered');
    const body = page.getByTestId('expertProfile');
    const answers = body.getByTestId('questionCard');
    for (const lastOfPage of [9, 19, 25]) await answers.nth(lastOfPage).scrollIntoViewIfNeeded();
    equal((await body.getByRole('tablist').boundingBox())?.y, (await body.boundingBox())?.y);
  },
);
