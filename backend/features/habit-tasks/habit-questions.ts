import { isPlainObject } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { questionRecord } from '@/screens/habit-tasks/AssessmentQuestions/questionRequest';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { daysOf, finishTask, taskOf } from '../../habits/days.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';

type Question = Sent<typeof questionRecord>;

function questionsAt(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return [
    {
      question: 'days',
      text: '<b>On how many days did you keep your routine?</b>',
      input: 'radio',
      options: [
        { option: 'all', text: 'Every day', image: icon('arrived') },
        { option: 'most', text: 'Most days', subText: 'Four or more', image: icon('calendar') },
        { option: 'few', text: 'Only a few', image: icon('late') },
      ],
    },
    {
      question: 'hurdles',
      text: '<b>What got in the way?</b><br/>Tick all that apply.',
      input: 'checkbox',
      options: [
        { option: 'time', text: 'Too little time' },
        { option: 'travel', text: 'I was travelling' },
        { option: 'forgot', text: 'I forgot' },
        { option: 'none', text: 'None of the above' },
      ],
    },
    { question: 'word', text: '<b>Your week in one word?</b>', input: 'text', options: [{ option: 'said' }] },
  ] satisfies Question[];
}

const CLOSING_STEP = {
  text: '<b>Thank you!</b><br/>Your coach will read your answers today.',
  button: 'Back to my tasks',
  submitForm: true,
  buttonAction: { action: 'NAVIGATE_BACK' },
  analytics: { eventName: 'Habit Questions Finished', properties: { type: 'weekly' } },
} satisfies Question;

/** The questions of a task. It keeps nothing between two requests: each has to bring all answers so far. */
export const habitQuestions: Feature = (site) => {
  const { api, shared } = site;
  const customers = shared(newCustomers);
  const dayOf = daysOf(site);

  api.post('/growth/fetch-questions', customers.only, record, (c) => {
    const day = dayOf(c.get('customer'));
    const task = taskOf(day, c.req.query('taskId'));
    if (task?.kind !== 'questionnaire') return refuse(c, 404, 'This task has no questions.');
    const { questionNumber, selectedAnswers } = c.req.valid('json');
    const answered = typeof questionNumber === 'number' ? questionNumber : 0;
    const answers = isPlainObject(selectedAnswers) ? selectedAnswers : {};
    const { origin } = new URL(c.req.url);
    const questions = questionsAt(origin);
    const isMissing = ({ question, options }: (typeof questions)[number]) =>
      !Array.isArray(answers[question]) || !options.some(({ option }) => answers[question].includes(option));
    if (questions.slice(0, answered).some(isMissing)) return refuse(c, 400, 'Please answer every question.');

    const next = questions[answered];
    if (!next) {
      // The app repeats this request when its answer got lost.
      if (task.status !== 'COMPLETED') finishTask(day, task);
      return ok(c, { ...CLOSING_STEP, image: `${origin}/images/doctor.svg` });
    }
    if (task.status === 'COMPLETED') return refuse(c, 409, 'You have done this task already.');
    const analytics = { eventName: 'Habit Question Answered' };
    return ok(c, {
      ...next,
      questionNumber: answered + 1,
      button: 'Next',
      analytics,
      condition: { series: ['weekly'] },
    });
  });
};
