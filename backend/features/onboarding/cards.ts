import type { Context } from 'hono';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { FIRST_TASK, LANGUAGES } from '../../data/onboarding/cards.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

interface Choices {
  language?: string;
  reminders?: unknown[];
  tasksDone?: string[];
}

const isReminder = (value: unknown) => typeof value === 'number' || textOf(value) !== '';

/** Keeps what the language, reminders and task cards send. */
export const cards: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const kept = new Map<string, Choices>();
  const nameOf = (c: Context) => customers.whoAsks(c)?.id ?? 'guest';

  function keep(c: Context, choices: Choices) {
    const name = nameOf(c);
    kept.set(name, { ...kept.get(name), ...choices });
    return ok(c);
  }

  api.post('/growth/onboarding/language', record, (c) => {
    const language = textOf(c.req.valid('json').language);
    return Object.hasOwn(LANGUAGES, language) ? keep(c, { language }) : refuse(c, 400, 'Please choose a language.');
  });

  api.post('/growth/onboarding/reminders', record, (c) => {
    const { reminders } = c.req.valid('json');
    const isList = Array.isArray(reminders) && reminders.every(isReminder);
    return isList ? keep(c, { reminders }) : refuse(c, 400, 'We could not read your reminders.');
  });

  api.post('/growth/onboarding/task', record, (c) =>
    c.req.valid('json').task === FIRST_TASK
      ? keep(c, { tasksDone: [FIRST_TASK] })
      : refuse(c, 404, 'There is no such task.'),
  );

  api.get('/growth/onboarding/cards', (c) => ok(c, kept.get(nameOf(c)) ?? {}));
};
