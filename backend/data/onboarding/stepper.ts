import type { Sent } from '@/core/shape';
import type { optionsList } from '@/screens/onboarding/steps/blocks/OptionsList/shape';
import type { stepper as stepperShape } from '@/screens/onboarding/steps/blocks/Stepper/shape';
import type { SentStep } from '@/screens/onboarding/steps/step';

import { BRANDS, categoryName } from '../brands.ts';
import { PRODUCTS } from '../products.ts';
import { inOrder } from './closing.ts';
import { post, type Visitor } from './visitor.ts';

const question = (text: string) => ({
  type: 'TEXT',
  data: { text, variant: 'heading-sm-bold', style: { marginBottom: 16 } },
});

const options = (data: Sent<typeof optionsList>) => ({ type: 'OPTIONS_LIST', data });

const footer = (label: string, name: string) => ({
  config: { label },
  actions: [
    { action: 'ENDPOINT', actionData: post('growth/goals', { data: { question: name } }) },
    { action: 'TRIGGER_EVENTS', actionData: { eventName: 'Goal Chosen', eventData: { question: name } } },
  ],
});

export function stepper({ brand, origin }: Visitor) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const dot = (label: string, name: string) => ({
    label,
    activeIcon: { imageProps: { url: icon(name) } },
    completedIcon: { imageProps: { url: icon('arrived') } },
  });
  const concerns = Object.keys(BRANDS[brand].categories)
    .slice(0, 4)
    .map((category) => ({
      title: categoryName(category),
      image: `${origin}/images/products/${category}/${PRODUCTS[brand].find((it) => it.category === category)!.family}.svg`,
      imageStyles: { resizeMode: 'contain' as const },
      dataToPass: category,
    }));
  const paces = [
    { title: 'Gently', subTitle: 'Five minutes a day', image: icon('leaf'), dataToPass: 'gentle' },
    { title: 'Steadily', subTitle: 'Mornings and evenings', image: icon('calendar'), dataToPass: 'steady' },
    { title: 'All in', subTitle: 'With a coach at your side', image: icon('chat'), dataToPass: 'coached' },
  ];
  return {
    type: 'STEPPER',
    enableSkip: true,
    skipEntireFlow: true,
    data: {
      progressBarData: {
        stepsConfiguration: [dot('Goals', 'tips'), dot('Pace', 'calendar'), dot('Promise', 'edit')],
        config: { labelContainerWidth: 52, barHeight: 4, dotBackgroundStyle: { backgroundColor: '#E0E0E0' } },
      },
      stepsData: [
        {
          data: inOrder({
            question: question('What would you like to work on?'),
            options: options({ variant: 'EXPANDED', multiSelect: true, itemsPerRow: 2, items: concerns }),
          }),
          onLoadActions: [{ action: 'TRIGGER_EVENTS', actionData: { eventName: 'Goals Seen' } }],
          footerCta: footer('Next', 'concerns'),
        },
        {
          data: inOrder({
            question: question('How would you like to go about it?'),
            options: options({ items: paces }),
          }),
          footerCta: footer('Next', 'pace'),
        },
        {
          data: inOrder({
            question: question('Most people see a change after three months. Will you stay with it?'),
            promise: {
              type: 'BUTTON',
              data: { label: 'I promise', variant: 'secondary', fullWidth: true, dataToPass: 'three months' },
            },
          }),
          footerCta: footer('Set my goals', 'promise'),
          onFinishAnimationData: {
            jsonLink: `${origin}/lottie-files/celebration.json`,
            aspectRatio: 0.5,
            sound: { type: 'reward' },
          },
        },
      ],
    },
  } satisfies SentStep<typeof stepperShape>;
}

export const brokenSteppers = ({ origin }: Visitor) => ({
  noPages: { type: 'STEPPER', data: { stepsData: 'three' } },
  stepper: {
    type: 'STEPPER',
    data: {
      initialStep: 9,
      progressBarData: { stepsConfiguration: [null, { label: {}, activeIcon: 'star' }], config: { barHeight: 'thin' } },
      stepsData: [
        null,
        {
          data: inOrder({
            options: {
              type: 'OPTIONS_LIST',
              data: {
                multiSelect: 'yes',
                itemsPerRow: -2,
                items: [null, { title: 'This one', image: 4, actions: {} }],
              },
            },
          }),
          onLoadActions: 'report',
          footerCta: { config: { label: 'Next', variant: 'loud' }, actions: null },
          onFinishAnimationData: { jsonLink: `${origin}/images/logo.svg`, aspectRatio: 'wide', sound: 3 },
        },
      ],
    },
  },
});
