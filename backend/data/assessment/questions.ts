/**
 * Holds the multiple-choice questions that the chat forms and the mini forms share. Each category
 * has a fixed triple whose first question asks for the concern, and other code takes them by
 * position: the self-assessment uses all three, while the sleep and goals forms pick out the
 * first. Options are plain texts here, and the step builders number them when they make a step.
 * Reordering or inserting options therefore changes what a stored answer means.
 */
export interface Question {
  /**
   * Unique within a category's three but not across categories: "concern" opens every one, and
   * "since" returns in several. An answer under such a key says little without the category beside
   * it.
   */
  key: string;
  title: string;
  /** An option's id is its place here, from 1. */
  options: readonly string[];
}

/**
 * Takes the options as loose arguments and gathers them in the order written, which settles their
 * ids: in a question with 'Yes', 'No' and 'I am not sure', the last is 3.
 */
const ask = (key: string, title: string, ...options: string[]): Question => ({ key, title, options });

/**
 * One object used by several categories, so a change to its wording or order reaches all of them.
 * 'A few months' is option 2 wherever it is asked.
 */
const SINCE = ask('since', 'How long have you noticed this?', 'A few weeks', 'A few months', 'More than a year');

/** Three for each category. The first asks for the concern. */
export const QUESTIONS: Readonly<Record<string, readonly [Question, Question, Question]>> = {
  hair: [
    ask('concern', 'What worries you about your hair?', 'Hair fall', 'Thinning', 'Dandruff'),
    SINCE,
    ask('family', 'Does hair loss run in your family?', 'Yes', 'No', 'I am not sure'),
  ],
  beard: [
    ask('concern', 'What would you change about your beard?', 'Patches', 'Slow growth', 'Itching'),
    SINCE,
    ask('shaving', 'How often do you shave or trim?', 'Every day', 'Every week', 'Rarely'),
  ],
  skin: [
    ask('concern', 'What worries you about your skin?', 'Acne', 'Dark spots', 'Dullness'),
    ask('skin_type', 'How does your skin feel by noon?', 'Oily', 'Dry', 'Oily in places'),
    ask('sunscreen', 'How often do you wear sunscreen?', 'Every day', 'Sometimes', 'Never'),
  ],
  hygiene: [
    ask('concern', 'What bothers you most?', 'Body odour', 'Sweating', 'Rashes'),
    SINCE,
    ask('day', 'Where do you spend most of your day?', 'Indoors', 'Outdoors', 'On the road'),
  ],
  nutrition: [
    ask('concern', 'What would you like to improve?', 'Energy', 'Immunity', 'Digestion'),
    ask('diet', 'What do you eat?', 'Vegetarian', 'Vegan', 'A bit of everything'),
    ask('fruit', 'How often do you eat fruit?', 'Every day', 'A few times a week', 'Rarely'),
  ],
  weight: [
    ask('concern', 'What is your goal?', 'Lose weight', 'Build muscle', 'Curb cravings'),
    ask('exercise', 'How often do you exercise?', 'Most days', 'Once or twice a week', 'Hardly ever'),
    ask('eating_out', 'How often do you eat out?', 'Most days', 'At weekends', 'Rarely'),
  ],
  performance: [
    ask('concern', 'What would you like help with?', 'Stamina', 'Low desire', 'Confidence'),
    SINCE,
    ask('stress', 'How stressful are your days?', 'Very', 'Somewhat', 'Not at all'),
  ],
  sleep: [
    ask('concern', 'What spoils your nights?', 'Falling asleep late', 'Waking up often', 'Waking up tired'),
    ask('hours', 'How long do you sleep?', 'Under 5 hours', '5 to 7 hours', 'Over 7 hours'),
    ask('screens', 'Do you use your phone in bed?', 'Every night', 'Sometimes', 'Never'),
  ],
  pcos: [
    ask('concern', 'What have you noticed?', 'Irregular periods', 'Weight gain', 'Facial hair'),
    SINCE,
    ask('diagnosed', 'Has a doctor diagnosed PCOS?', 'Yes', 'No', 'I am waiting for tests'),
  ],
  'intimate-care': [
    ask('concern', 'What would you like help with?', 'Itching', 'Dryness', 'Odour'),
    SINCE,
    ask('wash', 'What do you wash with?', 'Water alone', 'Soap', 'An intimate wash'),
  ],
  'oral-care': [
    ask('concern', 'What bothers you most?', 'Sensitive teeth', 'Stains', 'Bad breath'),
    ask('brushing', 'How often do you brush?', 'Once a day', 'Twice a day', 'After every meal'),
    ask('dentist', 'When did you last see a dentist?', 'This year', 'Last year', 'Longer ago'),
  ],
  'personal-care': [
    ask('concern', 'What needs more care?', 'Dry skin', 'Chapped lips', 'Cracked heels'),
    SINCE,
    ask('routine', 'How much time do you have for it?', 'Two minutes', 'Ten minutes', 'As long as it takes'),
  ],
};

/** Follow a category's first question where several answers are wanted. */
export const HABIT_QUESTIONS = [
  ask('tried', 'What have you tried so far?', 'Home remedies', 'Products', 'A doctor’s advice', 'None of the above'),
  ask('help', 'What would help you keep going?', 'Reminders', 'Tips', 'Rewards', 'All of the above'),
];
