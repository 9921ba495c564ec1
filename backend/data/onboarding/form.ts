import type { onboardingMA } from '@/screens/onboarding/steps/assessment/shape';
import type { SentStep } from '@/screens/onboarding/steps/step';

import { BRANDS, categoryName } from '../brands.ts';
import { PRODUCTS } from '../products.ts';
import { post, type Visitor } from './visitor.ts';

type Step = SentStep<typeof onboardingMA>;

const palette = (title: string, { brand, origin }: Visitor) => ({
  header: { title, config: { maxLinesOfTitle: 2 } },
  data: Object.keys(BRANDS[brand].categories).map((category) => {
    const example = PRODUCTS[brand].find((product) => product.category === category);
    return {
      categoryName: categoryName(category),
      image: { src: `${origin}/images/products/${category}/${example?.family ?? 'daily-care'}.svg` },
      cta: { params: { category } },
    };
  }),
});

export const welcomeForm = (visitor: Visitor): Step => ({
  type: 'ONBOARDING_MINI_ASSESSMENT',
  data: {
    categoryData: palette('What would you like help with?', visitor),
    miniAssessmentData: { autoRedirect: true },
    showFooter: true,
    logInFooter: { text: 'Already have an account?', cta: { text: 'Log in' } },
    actions: [
      {
        actionName: 'ENDPOINT',
        type: 'claimForm',
        postLogin: true,
        actionData: { ...post('consult/form/claim-form'), shouldWait: true },
      },
    ],
  },
});

export const goalsForm = (visitor: Visitor): Step => ({
  type: 'ONBOARDING_MINI_ASSESSMENT',
  enableSkip: true,
  data: {
    source: 'goals',
    from: 'goals',
    categoryData: palette('Where shall we begin?', visitor),
    showHeader: true,
    header: { title: 'About you' },
    actions: [{ actionName: 'TRIGGER_EVENTS', actionData: { eventName: 'Goal Questions Answered' } }],
  },
});

/** Shows the error view, whose back control leads on. */
export const BROKEN_FORM = {
  brokenForm: {
    type: 'ONBOARDING_MINI_ASSESSMENT',
    data: { categoryData: { header: 7, data: [null, { categoryName: {}, cta: 'hair' }] }, source: [], actions: null },
  },
};
