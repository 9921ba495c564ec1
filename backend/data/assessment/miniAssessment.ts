import type { Sent } from '@/core/shape';
import type { arrivingStep } from '@/stores/form-questions';

import { HABIT_QUESTIONS, type Question, QUESTIONS } from './questions.ts';

type Step = Sent<typeof arrivingStep>;

/** A short form on one category. */
export interface MiniForm {
  isMultiple: boolean;
  questionsOn: (category: string) => readonly Question[];
}

/** By their `source`. */
export const MINI_FORMS: Readonly<Record<string, MiniForm>> = {
  miniassessment: { isMultiple: false, questionsOn: (category) => QUESTIONS[category]! },
  goals: { isMultiple: true, questionsOn: (category) => [QUESTIONS[category]![0], ...HABIT_QUESTIONS] },
};

export const questionStep = ({ key, title, options }: Question, category: string, isMultiple: boolean): Step => ({
  question: key,
  title,
  header: { title, config: { maxLinesOfTitle: 3 } },
  input: isMultiple ? 'checkbox' : 'radio',
  multipleSelect: isMultiple,
  autoRedirect: !isMultiple,
  options: options.map((text, place) => ({ option: place + 1, text, category })),
  buttonCta: {
    text: 'Continue',
    hideButton: false,
    analyticsData: { eventName: 'Mini Assessment Answered', eventData: { question: key } },
  },
});

export const finalStep = (category: string): Step => ({
  question: 'report',
  submitForm: true,
  finalReport: { action: 'APP_NAV', actionData: { path: 'Shop', category }, diagnosisData: [{ category }] },
});
