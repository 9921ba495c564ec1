import type { Form } from '../../forms.ts';
import { GENERAL_QUESTIONS } from '../assessment/chatForms.ts';
import { QUESTIONS } from '../assessment/questions.ts';

export type Answered = Pick<Form, 'category' | 'answers' | 'words'>;

const LEVELS = [
  { severity: 'Mild', score: 78, condition: 'Good', colour: '#2E9B63' },
  { severity: 'Moderate', score: 58, condition: 'Fair', colour: '#D9822B' },
  { severity: 'Severe', score: 34, condition: 'Needs care', colour: '#DE545B' },
];

/** By the key of the question. */
const TOPICS: Readonly<Record<string, string>> = {
  since: 'How long it has lasted',
  family: 'Family history',
  day: 'Your days',
  tried: 'What you have tried',
};

/** What a form's answers say. A question that wasn't asked counts as answered with its first option. */
export function findingsOf({ category, answers, words }: Answered) {
  const [first, ...others] = QUESTIONS[category]!;
  const placeOf = (key: string) => (answers[key]?.[0] ?? 1) - 1;
  const stage = placeOf(GENERAL_QUESTIONS.severity.key);
  return {
    category,
    name: words.name?.[0],
    concern: first.options[placeOf(first.key)]!,
    stage: stage + 1,
    ...LEVELS[stage]!,
    told: [...others, GENERAL_QUESTIONS.tried].flatMap(({ key, title, options }) => {
      const chosen = answers[key]?.map((id) => options[id - 1]).join(', ');
      const topic = TOPICS[key] ?? key.charAt(0).toUpperCase() + key.slice(1).replaceAll('_', ' ');
      return chosen ? [{ key, topic, text: `${title} You said: ${chosen}.` }] : [];
    }),
  };
}
export type Findings = ReturnType<typeof findingsOf>;
