import type { habitTaskCard, languageSelection, setReminders } from '@/screens/onboarding/steps/cards/shapes';
import type { SentStep } from '@/screens/onboarding/steps/step';

import { post, type Visitor } from './visitor.ts';

export const LANGUAGES: Readonly<Record<string, string>> = { en: 'English', hi: 'Hindi' };
export const FIRST_TASK = 'drink-water';

const report = (eventName: string) => ({ actionName: 'TRIGGER_EVENTS', actionData: { eventName } });

export const LANGUAGE: SentStep<typeof languageSelection> = {
  type: 'LANGUAGE_SELECTION',
  data: {
    title: 'Which language do you prefer?',
    options: Object.entries(LANGUAGES).map(([value, label]) => ({ label, value, apiData: { language: value } })),
    actions: [{ actionName: 'ENDPOINT', actionData: post('growth/onboarding/language') }, report('Language Chosen')],
  },
};

export const REMINDERS: SentStep<typeof setReminders> = {
  type: 'SET_REMINDERS',
  enableSkip: true,
  data: {
    title: 'When shall we remind you?',
    subtitle: 'A routine works best at the same time each day.',
    presetOptions: [
      { value: 'morning', label: 'In the morning, at 8' },
      { value: 'afternoon', label: 'After lunch, at 2' },
      { value: 'night', label: 'Before bed, at 10' },
    ],
    allowCustomInput: true,
    getStartedCtaLabel: 'Set reminders',
    actions: [{ actionName: 'ENDPOINT', actionData: post('growth/onboarding/reminders') }, report('Reminders Set')],
  },
};

export const firstTask = ({ origin }: Visitor): SentStep<typeof habitTaskCard> => ({
  type: 'HABIT_TASK_CARD',
  enableSkip: true,
  data: {
    title: { text: 'Your first task' },
    description: { text: 'Drink <b>a glass of water</b> now. Small steps make a habit.' },
    maxLines: 3,
    image: `${origin}/images/icons/drop.svg`,
    button: { text: 'Mark as done' },
    actions: [{ actionName: 'ENDPOINT', actionData: post('growth/onboarding/task', { task: FIRST_TASK }) }],
  },
});

/** Those with nothing to choose are passed over. The others show "English" and "Submit", "Submit", and "Continue". */
export const BROKEN_CARDS = {
  noLanguages: { type: 'LANGUAGE_SELECTION', data: { options: 'all' } },
  brokenLanguage: {
    type: 'LANGUAGE_SELECTION',
    data: { title: {}, options: [null, { label: [] }, { label: 'English', value: null, apiData: 7 }], actions: null },
  },
  noReminders: { type: 'SET_REMINDERS', data: { presetOptions: [null, { value: {} }], allowCustomInput: 'yes' } },
  brokenReminders: {
    type: 'SET_REMINDERS',
    data: { title: [], presetOptions: null, allowCustomInput: true, getStartedCtaLabel: null, actions: 'save' },
  },
  brokenTask: {
    type: 'HABIT_TASK_CARD',
    data: { title: 'Task', description: null, maxLines: 'all', image: 7, button: [], config: 1, actions: null },
  },
};
