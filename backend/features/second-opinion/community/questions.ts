/*
 * Serves the community's lists, single questions and bookmarks, and takes new questions and
 * replies. The routes share the one record that `communityOf` gives for the site, so a post shows
 * in the next read. Reading goes from a filtered array through `pageOf` to views made for the
 * `Reader` of that request. Routes that need a customer pass through `only` first, since their
 * handlers use `c.var.customer`.
 */
import type { Sent } from '@/core/shape';
import type { askedQuestion } from '@/packages/second-opinion/shell/data/question';
import type { bookmarksAnswer } from '@/packages/second-opinion/shell/data/questionLists';
import type { questionPage, questionsPage } from '@/packages/second-opinion/shell/data/questionShapes';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import type { Person } from '../../../data/people.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { askFields } from '../config.ts';
import { communityOf, type Question } from './questionRecords.ts';
import { listedQuestion, PAGE_SIZE, pageOf, type Reader, readerOf, wholeQuestion } from './questionViews.ts';

/**
 * An index into the page: the banner comes after three questions, as the fourth entry.
 */
const BANNER_PLACE = 3;
const TO_THE_EXPERTS = { action: 'APP_NAV', actionData: { path: 'SecondOpinion', screen: 'experts' } };

/** What they have written goes by the name that they have now. */
const authorOf = (customer: Person) => ({
  id: Number(customer.id),
  // A getter, so the name is looked up at each read and an emptied first name turns old posts into
  // 'Anonymous'. Spreading this object into another would freeze the name as it was at that
  // moment.
  get name() {
    return customer.firstName || 'Anonymous';
  },
});

/**
 * A filter that is absent lets every question through. Any status other than 'answered' asks for
 * those without an answer: 'open' makes the right side false, which equals `Boolean(undefined)`.
 */
const fits = (question: Question, { category, status }: Partial<Record<string, string>>) =>
  (!category || question.category === category) && (!status || Boolean(question.answer) === (status === 'answered'));

/**
 * The page count comes from the whole filtered list, not from the slice shown. Rounding up gives a
 * last, partly filled page its own number, and an empty list has 0 pages.
 */
const listPage = (all: readonly Question[], page: string | undefined, reader: Reader) =>
  ({
    questions: pageOf(all, page).map((question) => listedQuestion(question, reader)),
    pages: Math.ceil(all.length / PAGE_SIZE),
  }) satisfies Sent<typeof questionsPage>;

function pageOfQuestion(question: Question, reader: Reader) {
  // Undefined as long as nobody has answered. The footer then leads to the list of experts instead
  // of the profile of the doctor who answered.
  const doctorId = question.answer?.author.id;
  return {
    question: wholeQuestion(question, reader),
    footerCta: [
      doctorId
        ? { label: 'Book Consultation', action: 'APP_NAV', actionData: { path: 'SODoctorProfile', doctorId } }
        : { label: 'Talk to a Doctor', ...TO_THE_EXPERTS },
    ],
    ctaBanner: {
      title: 'Still unsure?',
      text: ['Chat with a doctor in private,', 'usually within minutes.'],
      backgroundImage: `${reader.origin}/so/images/question-footer.svg`,
      aspectRatio: 4,
      cta: { label: 'Still unsure?', ...TO_THE_EXPERTS },
    },
  } satisfies Sent<typeof questionPage>;
}

/** Reading the community's questions, and adding to them. */
export const questions: Feature = (site) => {
  const { pages, brand } = site;
  const { only } = site.shared(newCustomers);
  const community = communityOf(site);

  pages.get('/so/questions', (c) => {
    const wish = c.req.query();
    const reader = readerOf(site, c);
    const fitting = community.questions.filter((question) => fits(question, wish));
    const page = listPage(fitting, wish.page, reader);
    // A missing page number becomes NaN, which is not above 1, so it counts as the first page. The
    // banner needs a first page of at least four questions, so that it never stands last.
    if (Number(wish.page) > 1 || page.questions.length <= BANNER_PLACE) return ok(c, page);
    const imageLink = `${reader.origin}/so/images/feed-banner.svg`;
    const banner = { label: 'Talk to a doctor today', imageLink, ...TO_THE_EXPERTS };
    // The wider type lets `toSpliced` take an entry that is no question. It returns a new array,
    // and the banner is not counted in `pages`.
    const entries: object[] = page.questions;
    return ok(c, {
      ...page,
      questions: entries.toSpliced(BANNER_PLACE, 0, { id: community.bannerId, type: 'banner', banner }),
    });
  });

  // Has to be registered before "/so/questions/:id", which would otherwise match first and look
  // for a question with the id "mine".
  pages.get('/so/questions/mine', only, (c) => {
    // `authorOf` stores the id as a number while the customer's own is a string, so both are
    // compared as strings: 7 becomes '7'.
    const mine = community.questions.filter(({ author }) => String(author.id) === c.var.customer.id);
    return ok(c, listPage(mine, c.req.query('page'), readerOf(site, c)));
  });

  pages.get('/so/questions/:id', (c) => {
    const question = community.find(c.req.param('id'));
    return question ? ok(c, pageOfQuestion(question, readerOf(site, c))) : refuse(c, 404, 'There is no such question.');
  });

  pages.get('/so/bookmarks', (c) => {
    const reader = readerOf(site, c);
    // An id that finds nothing yields an empty array, which `flatMap` drops. For "5,x,2" the
    // answer holds questions 5 and 2, in the order asked for, if both exist.
    const found = (c.req.query('ids') ?? '').split(',').flatMap((id) => community.find(id) ?? []);
    const bookmarks = found.map((question) => listedQuestion(question, reader));
    return ok(c, { bookmarks } satisfies Sent<typeof bookmarksAnswer>);
  });

  pages.post('/so/questions', only, record, (c) => {
    const values = c.req.valid('json');
    // Finds the first field that breaks its rule, in the form's order, and the refusal carries
    // that field's own message. A field with options must match one of them, and the others must
    // merely have text.
    const wrong = askFields(brand).find((field) => {
      const value = textOf(values[field.name]);
      return 'options' in field ? !field.options.some((option) => option.value === value) : !value;
    });
    if (wrong) return refuse(c, 400, wrong.rules.required);
    const asked = { title: textOf(values.title), category: textOf(values.category) };
    // Puts the new question at the front of the shared array, ahead of the older ones.
    community.questions.unshift({
      ...community.newPost(authorOf(c.var.customer), textOf(values.questionBody)),
      ...asked,
    });
    return ok(c, asked satisfies Sent<typeof askedQuestion>);
  });

  pages.post('/so/questions/:id/answers', only, record, (c) => {
    const body = textOf(c.req.valid('json').body);
    // An unknown question and one without an answer end in the same 404, because replies hang on
    // the answer. This is checked before the text, so an empty reply to an unanswered question
    // gets 404, not 400.
    const answer = community.find(c.req.param('id'))?.answer;
    if (!answer) return refuse(c, 404, 'There is no answer to reply to.');
    if (!body) return refuse(c, 400, 'Please write your reply.');
    answer.replies.push(community.newPost(authorOf(c.var.customer), body));
    return ok(c);
  });
};
