/*
 * Pins down what is reported when a question is viewed, for an open question, an answered one and
 * one that must not be reported at all. Each row of the table lists just the fields that differ,
 * and the common ones are added in the expectation.
 */
import { questionViewed } from './questionEvents';

/**
 * The author's id is a number while the customer's id arrives as a string, so '12' has to match
 * 12.
 */
const QUESTION = { id: 4, title: 'Why?', category: 'hair', meta: { author: { id: 12 } } };
/**
 * The two ids differ to show that the doctorId, 9, is reported and not the author's own id, 8.
 */
const answer = { id: 5, likes: 0, author: { id: 8, doctorId: 9, displayName: 'Dr. Rao' } };

test.each([
  [
    "somebody else's open question",
    { question: QUESTION },
    '13',
    { answered: false, answeredById: 0, answeredByName: '', questionCtaState: '', selfQuestion: false },
  ],
  [
    "one's own answered question",
    { question: { ...QUESTION, answer }, footerCta: [{ label: 'Book' }] },
    '12',
    { answered: true, answeredById: 9, answeredByName: 'Dr. Rao', questionCtaState: 'Book', selfQuestion: true },
  ],
])('the view of %s', (_, page, userId, reported) => {
  expect(questionViewed(page, userId)).toEqual({ id: 4, title: 'Why?', category: 'hair', ...reported });
});

test('a question without a category is not reported', () => {
  expect(questionViewed({ question: { ...QUESTION, category: '' } }, '12')).toBeUndefined();
});
