/*
 * Samples of building blocks from the onboarding steps, shown outside a real flow. A helper binds
 * a step component to fixed data and returns a component without props, which is what a chapter
 * entry takes.
 */
import { iconUrl } from '@/config/origins';
import { CompleteCtaAction } from '@/screens/onboarding/steps/blocks/CompleteCtaAction';
import { OptionsList } from '@/screens/onboarding/steps/blocks/OptionsList';
import { StepperProgressBar } from '@/screens/onboarding/steps/blocks/Stepper/StepperProgressBar';
import type { IStepView } from '@/screens/onboarding/steps/step';

import type { IChapter } from '../types';

/**
 * The same data is passed twice, directly and inside stepData, with both skip flags off. Call it
 * at module level, as below: every call returns a new component type, and calling it during render
 * would make React remount the step each time.
 */
const stepSample = (Step: IStepView, data: Record<string, unknown>) =>
  function StepSample() {
    return <Step data={data} stepData={{ type: 'SAMPLE', data, enableSkip: false, skipEntireFlow: false }} />;
  };

/**
 * The second entry has no subtitle and the third no title, so both partial forms are covered.
 */
const items = [
  { title: 'Gently', subTitle: 'Five minutes a day', image: iconUrl('gift') },
  { title: 'Steadily', image: iconUrl('tag') },
  { subTitle: 'With a coach at your side', image: iconUrl('prescription') },
];

/**
 * Each step carries a picture for all three states: completed, active and inactive.
 */
const dots = ['Goals', 'Pace', 'Promise'].map((label) => ({
  label,
  completedIcon: { imageProps: { url: iconUrl('arrived') } },
  activeIcon: { imageProps: { url: iconUrl('edit') } },
  inActiveIcon: { imageProps: { url: iconUrl('no-next') } },
}));

/**
 * Counted from 0, step 1 is 'Pace', the middle one of three.
 */
const Progress = () => <StepperProgressBar steps={dots} currentStep={1} labelContainerWidth={52} />;

export const onboardingSteps: IChapter = {
  title: 'Onboarding steps',
  samples: [
    { title: 'StepperProgressBar', Component: Progress },
    { title: 'OptionsList, compact', Component: stepSample(OptionsList, { items }) },
    {
      title: 'OptionsList, expanded',
      Component: stepSample(OptionsList, { items, variant: 'EXPANDED', multiSelect: true, itemsPerRow: 2 }),
    },
    {
      title: 'CompleteCtaAction',
      Component: stepSample(CompleteCtaAction, {
        title: 'Shall we remind you?',
        buttonCTA: { primaryCtaText: 'Yes, please', cancelCtaText: 'Not now' },
      }),
    },
  ],
};
