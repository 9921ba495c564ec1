/*
 * Runs short forms one question at a time and ties them to customers. A request with number 0
 * begins a form; a later one carries the answer to the question before, which is checked and
 * stored before the next question goes out. Forms begun without a login can be claimed afterwards,
 * and the last one can be fetched again. The chat forms are registered on the same path first and
 * let everything else through to here.
 */
import { isPlainObject, pick } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { lastForm } from '@/stores/form-questions/formRequests';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { categoriesOf } from '../../data/assessment/chatSteps.ts';
import { banners, finalStep, MINI_FORMS, questionStep } from '../../data/assessment/miniAssessment.ts';
import type { Question } from '../../data/assessment/questions.ts';
import { selfAssessmentHome } from '../../data/assessment/selfAssessmentHome.ts';
import { BRANDS } from '../../data/brands.ts';
import { type Form, isOpenTo, newForms, NO_SUCH_FORM } from '../../forms.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';
import { chats } from './chats.ts';

const fieldOf = (value: unknown, name: string): unknown => (isPlainObject(value) ? value[name] : undefined);

/**
 * Ids count from 1, so with four options 1 to 4 pass, while 0 and 5 don't. A form with single
 * choice takes exactly one id, one with multiple choice at least one.
 */
const isChoiceOf = (ids: unknown, { options }: Question, isMultiple: boolean): ids is number[] =>
  Array.isArray(ids) &&
  (isMultiple ? ids.length > 0 : ids.length === 1) &&
  ids.every((id) => Number.isInteger(id) && id >= 1 && id <= options.length);

/** Forms that are asked one step at a time. */
export const assessment: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const forms = shared(newForms);

  // First, since it passes the other forms' requests on.
  chats(site);

  function begin(source: string, category: string, ownerId?: string): Form | undefined {
    // `Object.hasOwn` keeps inherited names such as 'constructor' from passing as a form or a
    // category. It also covers the lookup by `form.source` below, which expects an entry.
    const isKnown = Object.hasOwn(MINI_FORMS, source) && Object.hasOwn(BRANDS[brand].categories, category);
    return isKnown ? forms.begin({ source, category, ownerId }) : undefined;
  }

  api.post('/consult/form/fetch-questions', record, (c) => {
    const { questionNumber, formId, source, rawDetails, selectedAnswers } = c.req.valid('json');
    const customerId = customers.whoAsks(c)?.id;
    // Only the number 0 begins a form. Anything else, even the text '0', is looked up by `formId`.
    const form =
      questionNumber === 0
        ? begin(textOf(source), textOf(fieldOf(rawDetails, 'category')) || categoriesOf(brand)[0]!, customerId)
        : forms.find(formId);
    if (!form || !isOpenTo(form, customerId)) return refuse(c, 404, NO_SUCH_FORM);

    const { isMultiple, questionsOn } = MINI_FORMS[form.source]!;
    const questions = questionsOn(form.category);
    // Going back sends nothing, so only the request tells where the customer stands.
    const answered = Number(questionNumber);
    // Request number n answers `questions[n - 1]` and asks for `questions[n]`. A number that is
    // missing or out of range finds no question and is refused.
    if (questionNumber !== 0) {
      const question = questions[answered - 1];
      const ids = question && fieldOf(selectedAnswers, question.key);
      if (!question || !isChoiceOf(ids, question, isMultiple)) return refuse(c, 400, 'Please choose an option.');
      // Just the answers before this step are kept. Whoever returns to question 1 after answering
      // three loses the answers to 2 and 3, since the form continues from there.
      const earlier = questions.slice(0, answered - 1).map(({ key }) => key);
      form.answers = { ...pick(form.answers, earlier), [question.key]: ids };
    }

    // Past the last question there is no next one, which completes the form. Going back and
    // answering again reopens it.
    const next = questions[answered];
    form.isCompleted = !next;
    const { origin } = new URL(c.req.url);
    const step = next
      ? { ...questionStep(next, form.category, isMultiple, origin), ...banners(origin) }
      : finalStep(brand, form.category);
    // With four questions, the request with number 1 gives 25 and the one with number 4 gives 100.
    const percentageCompletion = Math.round((100 * answered) / questions.length);
    return ok(c, { data: { ...step, questionNumber: answered + 1, percentageCompletion, finalFormId: form.id } });
  });

  api.get('/page/ruro/static/self-assessment-home', (c) => ok(c, selfAssessmentHome(brand, new URL(c.req.url).origin)));

  api.post('/consult/form/claim-form', customers.only, record, (c) => {
    const { formId, type } = c.req.valid('json');
    // Whoever skipped the questions has no form.
    if (formId === undefined) return ok(c);
    const form = forms.find(formId);
    const { id } = c.get('customer');
    // Has to run before the owner is set: it lets an open form through and refuses one that is
    // closed to this customer. The source must match too, so a form can't be claimed as another
    // type.
    if (!form || form.source !== type || !isOpenTo(form, id)) return refuse(c, 404, NO_SUCH_FORM);
    form.ownerId = id;
    return ok(c);
  });

  api.get('/consult/form/fetch-last-form', (c) => {
    const customer = customers.whoAsks(c);
    // Without a login there is no customer to search for, and the answer is an empty object and
    // not an error.
    const form = customer && forms.lastOf(customer.id, c.req.query('source') ?? '');
    if (!form) return ok(c, {});
    const { id: formId, isCompleted: completed, answers: selectedAnswers } = form;
    return ok(c, { ...({ formId, completed } satisfies Sent<typeof lastForm>), selectedAnswers });
  });
};
