import { isPlainObject } from 'es-toolkit';

import { OPTIONS } from './data/overlays/popUps.ts';
import type { Person } from './data/people.ts';

export const MOST_GLASSES_A_DAY = 20;

/** Glasses of water, the ids of the chosen options, or a plain yes. */
type Answer = number | string[] | true;

/** Where each question's pop-up puts the choice. */
const FIELDS: Readonly<Record<keyof typeof OPTIONS, string>> = {
  complaints: 'selectedElements',
  since: 'selectedElements',
  sleep: 'selectedGridElements',
  mood: 'selectedListElements',
};

const isQuestion = (task: string): task is keyof typeof OPTIONS => Object.hasOwn(OPTIONS, task);

/** Nothing for an answer that doesn't fit its task. */
export function readAnswer(task: string, data: unknown): Answer | undefined {
  if (task === 'walk') return true;
  if (!isPlainObject(data)) return undefined;
  if (task === 'water') return Number.isInteger(data.counter) && data.counter > 0 ? data.counter : undefined;
  if (!isQuestion(task)) return undefined;
  const chosen: unknown = data[FIELDS[task]];
  const ids = Array.isArray(chosen) ? chosen.map((option) => option?.id) : [];
  const isOffered = (id: unknown) => typeof id === 'string' && Object.hasOwn(OPTIONS[task], id);
  return ids.length > 0 && ids.every(isOffered) ? ids : undefined;
}

/** What customers have told of their days. */
export function newCheckIns() {
  const days = new Map<string, { task: string; answer: Answer }[]>();
  const keyOf = ({ id }: Person) => `${id} ${new Date().toDateString()}`;
  const today = (customer: Person) => days.get(keyOf(customer)) ?? [];
  return {
    today,
    keep: (customer: Person, task: string, answer: Answer) =>
      void days.set(keyOf(customer), [...today(customer), { task, answer }]),
    glassesToday: (customer: Person) =>
      today(customer).reduce((sum, { answer }) => sum + (typeof answer === 'number' ? answer : 0), 0),
  };
}
