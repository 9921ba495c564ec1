/*
 * Builds the steps of the short forms, which ask about one category. `MINI_FORMS` tells by source
 * which questions to ask and whether several answers are allowed; `questionStep` turns each
 * question into a step, and `finalStep` closes the form with a way to a product.
 */
import type { Sent } from '@/core/shape';
import type { arrivingStep } from '@/stores/form-questions';

import type { Brand } from '../brands.ts';
import { PRODUCTS } from '../products.ts';
import { HABIT_QUESTIONS, type Question, QUESTIONS } from './questions.ts';

type Step = Sent<typeof arrivingStep>;

/** A short form on one category. */
export interface MiniForm {
  /**
   * Decides between checkboxes and radio buttons. With a single answer `autoRedirect` is on as
   * well.
   */
  isMultiple: boolean;
  /**
   * The category has to be a key of `QUESTIONS`, as nothing checks it: for an unknown one `goals`
   * throws and `miniassessment` returns undefined. `goals` asks three questions, the concern and
   * the two on habits.
   */
  questionsOn: (category: string) => readonly Question[];
}

/** By their `source`. */
export const MINI_FORMS: Readonly<Record<string, MiniForm>> = {
  miniassessment: { isMultiple: false, questionsOn: (category) => QUESTIONS[category]! },
  goals: { isMultiple: true, questionsOn: (category) => [QUESTIONS[category]![0], ...HABIT_QUESTIONS] },
};

export const questionStep = (
  { key, title, options }: Question,
  category: string,
  isMultiple: boolean,
  origin: string,
) =>
  ({
    question: key,
    title,
    header: { title, config: { maxLinesOfTitle: 3 } },
    input: isMultiple ? 'checkbox' : 'radio',
    multipleSelect: isMultiple,
    autoRedirect: !isMultiple,
    options: options.map((text, place) => ({
      option: place + 1,
      text,
      category,
      checkboxImage: `${origin}/images/ticked-box.svg`,
    })),
    buttonCta: {
      text: 'Continue',
      hideButton: false,
      analyticsData: { eventName: 'Mini Assessment Answered', eventData: { question: key } },
    },
  }) satisfies Step;

/** Around the options. The onboarding shows neither. */
export const banners = (origin: string) =>
  ({
    slider: {
      showBullets: true,
      data: [
        { image: `${origin}/images/icons/prescription.svg`, htmlText: 'Questions by <b>our doctors</b>' },
        {
          image: `${origin}/images/icons/person.svg`,
          text: 'Your answers stay private',
          subText: 'Only your doctor reads them',
        },
        { image: `${origin}/lottie-files/gift.json`, text: 'Free, and done in a minute' },
      ],
    },
    offerBanner: { image: `${origin}/images/icons/tag.svg`, text: 'Finish to see the products that suit you' },
  }) satisfies Step;

/** Leads to the category's first product. */
export function finalStep(brand: Brand, category: string): Step {
  const urlKey = PRODUCTS[brand].find((product) => product.category === category)?.urlKey;
  // A category without a product in this brand leads to its shop page instead of a product page.
  const actionData = urlKey ? { path: 'ProductPage', urlKey, productKey: urlKey } : { path: 'Shop', category };
  return {
    question: 'report',
    submitForm: true,
    finalReport: { action: 'APP_NAV', actionData, diagnosisData: [{ category }], eventName: 'Mini Assessment Result' },
  };
}
