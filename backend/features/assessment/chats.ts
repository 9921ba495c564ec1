/*
 * Runs the forms that are a chat. Each request names a form and a step; `answer` checks the reply
 * against that step, books a call where the step asks for one, stores the reply and sends the next
 * step. A request with number 0 begins a form, or resumes the one it names at its first open step.
 * The list of steps is built from the form each time, so it must be built again after the form has
 * changed.
 */
import { isPlainObject, omit, pick } from 'es-toolkit';
import type { Context } from 'hono';

import { ok, refuse } from '../../answers.ts';
import { fieldsIn, newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { CHAT_FORMS } from '../../data/assessment/chatForms.ts';
import { categoriesOf, type ChatStep } from '../../data/assessment/chatSteps.ts';
import { FORM_CONFIG } from '../../data/assessment/formConfig.ts';
import { EARLIER_DOCTOR, fieldOf } from '../../data/consulting/doctors.ts';
import { type Form, isOpenTo, newForms, NO_SUCH_FORM } from '../../forms.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

type Body = Record<string, unknown>;
type Answer = { ids: number[]; words: string[] };

/**
 * Together with `listOf` it turns anything of the wrong shape into an empty value, so the checks
 * that follow need no guards of their own.
 */
const fieldsOf = (value: unknown): Body => (isPlainObject(value) ? value : {});
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** None when the step doesn't allow what the request says. */
function answerTo({ question, options, input }: ChatStep, body: Body): Answer | undefined {
  if (body.question !== question) return undefined;
  // What isn't a number becomes NaN, which equals no option and is therefore refused when the step
  // has options.
  const sent = listOf(fieldsOf(body.selectedAnswers)[question]).map(Number);
  // A step without options takes typed text: exactly one text that isn't empty, along with at
  // least one id.
  if (!options) {
    const words = listOf(body.answer).map(textOf);
    // The newest id of "user" stands first.
    return words.length === 1 && words[0] && sent.length > 0 ? { ids: sent.slice(0, 1), words } : undefined;
  }
  const words = sent.map((id) => textOf(options.find((it) => it?.option === id)?.text));
  // The count needs its own check, since `every` is true for an empty list. A checkbox takes one
  // id or more, every other input exactly one, so [1, 2] passes only for a checkbox.
  const isCountRight = input === 'checkbox' ? sent.length > 0 : sent.length === 1;
  return isCountRight && words.every(Boolean) ? { ids: sent, words } : undefined;
}

/** The forms that are a chat with a doctor. */
export const chats: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const forms = shared(newForms);
  const appointments = shared(newAppointments);

  const originOf = (c: Context) => new URL(c.req.url).origin;
  const stepsOf = (c: Context, form: Form) => CHAT_FORMS[form.source]!({ brand, origin: originOf(c), form });

  function begin(source: string, wish: string, ownerId?: string): Form {
    const known = categoriesOf(brand);
    // The wish may be a category of the brand or the field that a category belongs to. The exact
    // category is tried first; for a field the first category in it is taken.
    const given = known.find((it) => it === wish) ?? known.find((it) => fieldOf(it) === wish);
    // The sleep form has a fixed category whatever was wished. Elsewhere an unknown wish leaves it
    // empty until the 'category' step fills it.
    const category = source === 'sleep' ? 'sleep' : (given ?? '');
    return Object.assign(forms.begin({ source, category, ownerId }), { isCategoryGiven: Boolean(given) });
  }

  function asSent(c: Context, form: Form, place: number) {
    const steps = stepsOf(c, form);
    // `key` names the step inside the backend and is not sent; the client knows a step by its
    // question and number.
    const { messages, ...step } = omit(steps[place]!, ['key']);
    return {
      ...step,
      questionMessage: { messages, doctorIcon: `${originOf(c)}/images/people/${EARLIER_DOCTOR.id}.svg` },
      questionNumber: place + 1,
      category: form.category,
      percentageCompletion: Math.round((100 * (place + 1)) / steps.length),
      finalFormId: form.id,
    };
  }

  /** The first open step, with those before it. */
  function resumed(c: Context, form: Form) {
    const steps = stepsOf(c, form);
    // A step with `submitForm` stays open for good, because `answer` refuses replies to it, so a
    // form that has reached it resumes there.
    const open = steps.findIndex(({ key }) => !form.answers[key]);
    const selectedAnswers: Record<string, readonly number[]> = {};
    const chatData = steps.slice(0, open).map(({ key, question }, place) => {
      const ids = form.answers[key]!;
      // Steps can share one question. The later ids are put in front: [1] from an earlier step and
      // [2] from a later one give [2, 1], the order that `answerTo` expects.
      selectedAnswers[question] = [...ids, ...(selectedAnswers[question] ?? [])];
      return { ...asSent(c, form, place), answer: ids.map((option, at) => ({ option, text: form.words[key]?.[at] })) };
    });
    return {
      ...asSent(c, form, open),
      ...(open > 0 && { chatData, selectedAnswers, skipAnimationAndResetIndex: open - 1 }),
    };
  }

  /** Returns why it can't be. A form holds one appointment: a repeated request gives the first one back. */
  function book(form: Form, customerId: string, wish: Body): string | undefined {
    const categories = fieldsIn(wish.category);
    if (!categories) return 'Please choose what the consultation is about.';
    // The old appointment goes before the search, so that the same slot sent again doesn't collide
    // with the form's own booking.
    if (form.appointment) appointments.cancel(form.appointment);
    form.appointment = undefined;
    const immediate = wish.immediate === true;
    const slot = appointments.findSlot(wish.date, wish.slot, immediate);
    // When no doctor is free right away, the form goes on to the slots.
    if (typeof slot === 'string') return immediate ? undefined : 'This slot is not free any more.';
    const language = textOf(wish.language) || 'English';
    form.appointment = appointments.add({ ...slot, customerId, categories, language, immediate });
    return undefined;
  }

  function answer(c: Context, form: Form, body: Body, customerId?: string) {
    // Going back sends nothing, so only the request tells where the customer stands.
    const place = Number(body.questionNumber) - 1;
    const steps = stepsOf(c, form);
    // A missing number gives NaN and number 0 gives -1; neither finds a step, so both end in the
    // refusal below.
    const step = steps[place];
    const given = step && !step.submitForm && answerTo(step, body);
    if (!given) return refuse(c, 400, 'Please answer the question.');

    // Books before any answer is stored, so a refusal leaves the answers as they were and the
    // customer stays at this step. In 'book_slot_ia' only option 1 accepts the call; other options
    // pass without booking.
    if (step.key === 'book_slot' || (step.key === 'book_slot_ia' && given.ids[0] === 1)) {
      if (!customerId) return refuse(c, 401, 'Please log in.');
      const obstacle = book(form, customerId, fieldsOf(body.bookSlotData));
      if (obstacle) return refuse(c, 409, obstacle);
    }
    // Answers after this step are dropped, as they may belong to steps that the new answer no
    // longer leads to. Changing step 2 of five keeps step 1 alone beside the new answer.
    const earlier = steps.slice(0, place).map(({ key }) => key);
    form.answers = { ...pick(form.answers, earlier), [step.key]: given.ids };
    form.words = { ...pick(form.words, earlier), [step.key]: given.words };
    // Option ids count from 1 in the order of the brand's categories, so id 2 takes the entry at
    // index 1.
    if (step.key === 'category') form.category = categoriesOf(brand)[given.ids[0]! - 1]!;

    // Must follow the changes above: `asSent` builds the steps anew, and the new answer or
    // category can alter which one comes next.
    const next = asSent(c, form, place + 1);
    form.isCompleted = next.submitForm === true;
    return ok(c, { data: next });
  }

  api.on('POST', ['/consult/form/fetch-questions', '/consult/form/v2/fetch-questions'], record, async (c, next) => {
    const body = c.req.valid('json');
    const source = textOf(body.source);
    // Sources that are no chat go on to the next handler on the path, so this one has to be
    // registered before it.
    if (!Object.hasOwn(CHAT_FORMS, source)) return next();

    const customerId = customers.whoAsks(c)?.id;
    const isFirst = body.questionNumber === 0;
    const wish = textOf(fieldsOf(body.rawDetails).category).toLowerCase();
    // Number 0 with a form id resumes that form; without one it begins a new form.
    const form = isFirst && !body.formId ? begin(source, wish, customerId) : forms.find(body.formId);
    // The source has to match as well, which keeps a form of another kind out of the chat's steps.
    if (!form || form.source !== source || !isOpenTo(form, customerId)) return refuse(c, 404, NO_SUCH_FORM);
    return isFirst ? ok(c, { data: resumed(c, form) }) : answer(c, form, body, customerId);
  });

  api.get('/page/ruro/static/form-config', (c) => ok(c, FORM_CONFIG));
};
