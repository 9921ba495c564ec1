/*
 * Checks the question data against the brands, then takes one form through its whole life over
 * requests: answered, changed, claimed and read back. The steps of the second test build on each
 * other, since all of them use the form begun at its start.
 */
import { createPhone } from '@testing/phone';

import { QUESTIONS } from '../../data/assessment/questions.ts';
import { BRANDS } from '../../data/brands.ts';

const [QUESTION, CLAIM] = ['consult/form/fetch-questions', 'consult/form/claim-form'];
const FORM = { source: 'miniassessment', rawDetails: { category: 'hair' } };

test('every category of every brand has its questions', () => {
  // Two brands may share a category; the duplicates do no harm, as the filter only looks for
  // missing questions.
  const categories = Object.values(BRANDS).flatMap((brand) => Object.keys(brand.categories));
  expect(categories.filter((category) => !QUESTIONS[category])).toEqual([]);
});

test('a form keeps the answers that its steps allow, and belongs to the first who claims it', async () => {
  const { ask, logIn } = createPhone();
  const { data } = await ask('POST', QUESTION, { ...FORM, questionNumber: 0 });
  const formId = (data as { data: { finalFormId: string } }).data.finalFormId;
  const answer = (questionNumber: number, selectedAnswers: object) =>
    ask('POST', QUESTION, { ...FORM, formId, questionNumber, selectedAnswers });
  const claim = { formId, type: 'miniassessment' };

  // Option 9 lies beyond the options of this question, so the step is refused and nothing is
  // stored.
  expect(await answer(1, { concern: [9] })).toMatchObject({ status: 400 });
  await answer(1, { concern: [1] });
  await answer(2, { concern: [1], since: [2] });
  // Answering the first step again drops the answer to the second, which is why `since` is absent
  // from the last form below.
  await answer(1, { concern: [3] });
  expect(await ask('POST', CLAIM, claim)).toMatchObject({ status: 401 });

  await logIn('9000000000');
  // A claim without a form id succeeds, as the customer may have skipped the questions.
  expect(await ask('POST', CLAIM, {})).toMatchObject({ isError: false });
  expect(await ask('POST', CLAIM, { ...claim, formId: 'unknown' })).toMatchObject({ isError: true });
  await ask('POST', CLAIM, claim);
  expect((await ask('GET', 'consult/form/fetch-last-form?source=miniassessment')).data).toEqual({
    formId,
    completed: false,
    selectedAnswers: { concern: [3] },
  });

  // A second customer can't take over the form that the first has claimed.
  await logIn('9000000001');
  expect(await ask('POST', CLAIM, claim)).toMatchObject({ isError: true });
});
