/*
 * Shows the treatment cards of the habit home page, each stretched to the screen's edges by the
 * wrapper borrowed from the habit pages chapter. The efficacy and milestone cards are small
 * components because their bar colours come from the theme hook, while the other two are plain
 * elements. The cards with a background share one style object, and presses on the efficacy and
 * milestone cards show a toast.
 */
import { animationUrl, iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { useTheme } from '@/lumo/src/theme';
import {
  TreatmentDays,
  TreatmentEfficacy,
  TreatmentMilestones,
  TreatmentProgress,
} from '@/screens/habit-home/blocks/treatment-cards';

import type { IChapter } from '../../types';
import { wide } from './habitPages';

/**
 * One object serves both cards that take actions, so their toasts read the same and don't tell
 * which card was pressed.
 */
const actions = { onContainerClick: () => toast('success', 'Pressed') };
const containerStyles = { backgroundColor: '#FFFFFF', marginTop: 1 };

/**
 * The button's icon is found by turning 'next' into 'next-line' in the address. Only the first
 * match changes, so the word must not occur earlier in the address.
 */
function Efficacy() {
  const barColor = useTheme().DLS.COLOR.PRIMARY[500];
  return (
    <TreatmentEfficacy
      widgetHeading="How well it works"
      image={iconUrl('prescription')}
      heading="KEEPING TO IT"
      text="Your plan works best when you follow it <b>every day</b>"
      progressText="This month"
      progressBar={{ type: 'static', value: 62, unit: '%', barColor }}
      errorText="You have missed three days"
      errorIcon={iconUrl('close')}
      cta={{ label: 'See your logs', icon: iconUrl('next').replace('next', 'next-line') }}
      containerStyles={containerStyles}
      actions={actions}
    />
  );
}

/**
 * One flag drives the heading, the bar and whether more milestones follow, so the card can't show
 * a mix of both states. When completed, the bar is at 100 without a label and no further milestone
 * is announced; otherwise it is at 50, marked 'You', and more are to come.
 */
function Milestones({ isCompleted }: { isCompleted: boolean }) {
  const barColor = useTheme().DLS.COLOR.SUCCESS[500];
  return (
    <TreatmentMilestones
      pillText="Month 2"
      image={iconUrl('gift')}
      icon={iconUrl('next')}
      heading={isCompleted ? 'Milestone reached' : 'On your way to first results'}
      text="See what each month brings"
      milestones={{
        doesPreviousMilestonesExist: true,
        doesMoreMilestonesExist: !isCompleted,
        checkedIcon: iconUrl('arrived'),
        startMilestone: 'Day 30',
        endMilestone: 'Day 60',
        isCompleted,
        lottieUrl: animationUrl('arrived'),
        progressBar: { type: 'static', barColor, ...(isCompleted ? { value: 100 } : { value: 50, textOnIcon: 'You' }) },
      }}
      containerStyles={containerStyles}
      actions={actions}
    />
  );
}

/**
 * The progress values are literals that must fit their texts: 45 days gone and 45 to go make the
 * 50 of TreatmentProgress. Both forms of the milestone card sit in one sample for comparison.
 */
export const treatment: IChapter = {
  title: 'Treatment',
  samples: [
    wide(
      'TreatmentProgress',
      <TreatmentProgress value={50} heading="Hair treatment" subText="You began 45 days ago" footer="45 days to go" />,
    ),
    wide(
      'TreatmentDays',
      <TreatmentDays
        icon={iconUrl('arrived')}
        heading="Week 7"
        text="Every day counts"
        completed={3}
        noOfMilestones={7}
        containerStyles={containerStyles}
      />,
    ),
    wide('TreatmentEfficacy', <Efficacy />),
    wide(
      'TreatmentMilestones',
      <>
        <Milestones isCompleted={false} />
        <Milestones isCompleted />
      </>,
    ),
  ],
};
