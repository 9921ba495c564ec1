import type { Sent } from '@/core/shape';
import type { diagnosisSheetStep, provisionalDiagnosis } from '@/screens/report/diagnosis/shape';

import { productRecord } from '../../productRecord.ts';
import { rupees } from '../../rupees.ts';
import { QUESTIONS } from '../assessment/questions.ts';
import type { Brand } from '../brands.ts';
import { fieldOf } from '../consulting/doctors.ts';
import { PRODUCTS } from '../products.ts';
import { remediesFor } from './plan.ts';

/** The stage that each customer has last recognised as theirs, by their id. */
export const newDiagnoses = () => new Map<string, string>();

type Step = Sent<typeof diagnosisSheetStep>;

const button = (label: string, actionName: string, params?: Record<string, unknown>) => ({
  label,
  actionParams: { actionName, params },
});

/** The stages of the brand's foremost concern, each with its own way on. */
export function diagnosisBlock(brand: Brand, origin: string, confirmedStage?: string) {
  const { category } = PRODUCTS[brand][0]!;
  const concern = QUESTIONS[category]![0].options[0]!;
  const picture = (path: string) => `${origin}/images/${path}.svg`;
  const products = remediesFor(brand, category, concern)
    .slice(0, 2)
    .map((product) => {
      const shown = productRecord(product, origin);
      const prices = { actualPrice: rupees(product.actualPrice), discountedPrice: rupees(product.discountedPrice) };
      return { ...shown, name: product.title, pricing: { ...shown.pricing, ...prices } };
    });

  function card(
    stage: string,
    severity: string,
    description: string,
    cta: ReturnType<typeof button>,
    ...later: Step[]
  ) {
    const explanation: Step = {
      heading: `${concern}: ${stage.toLowerCase()}`,
      subHeading: `Doctors call this <b>${severity.toLowerCase()}</b>.`,
      image: picture(`categories/${category}`),
      description: [`${description}.`, 'Most people notice a change after <b>three months</b> of steady care.'],
      cta,
    };
    return {
      heading: stage,
      selected: stage === confirmedStage,
      description,
      image: picture(`categories/${category}`),
      modalContents: [explanation, ...later].map((step) => ({ ...step, crossIcon: picture('icons/close') })),
      analyticsData: {
        cta: cta.label,
        diagnosisCategory: category,
        diagnosisConcern: concern,
        diagnosisStage: stage,
        diagnosisSeverity: severity,
      },
    };
  }

  const purchase = { heading: 'What helps at this stage', products, cta: button('Buy these', 'BUY_NOW') };
  const test = button('Answer a few questions', 'APP_NAV', { path: 'SelfAssessmentHome', category });
  const orders = button('Find my last order', 'APP_AUTH_NAV', { path: 'MyProfileOrder' });
  return {
    header: { image: picture('icons/test'), text: 'A <b>provisional diagnosis</b> for you' },
    body: {
      heading: 'Which of these sounds like you?',
      subHeading: 'Choose one to see what helps',
      cards: [
        card(
          'Early stage',
          'Mild',
          'It began a few weeks ago',
          button('Show what helps', 'GET_RECOMMENDED_PRODUCTS'),
          purchase,
        ),
        {
          ...card(
            'Advanced stage',
            'Severe',
            'It has lasted more than a year',
            button('Ask a doctor about it', 'DOCTOR_APPOINTMENT'),
          ),
          video: `${origin}/videos/hair-serum.mp4`,
        },
        card('On and off', 'Moderate', 'It comes and goes', test),
        card('Under control', 'Mild', 'My treatment works', orders),
      ],
    },
    staticData: { nativeIds: { card: 'provisional-diagnosis' } },
    rxCategories: [fieldOf(category)],
    bookAppointmentData: {
      title: 'Let a doctor confirm it',
      subtitle: 'Free, and in your language',
      uiConfig: {
        title: 'Book a free consultation',
        subTitle: 'A doctor calls you',
        toggleText: 'Schedule for later',
        languageList: ['English', 'Hindi'],
        options: ['Language', 'Date', 'Time'].map((optionTitle) => ({ optionTitle })),
        doctorImage: picture('doctor-cut-out'),
      },
    },
  } satisfies Sent<typeof provisionalDiagnosis>;
}
