/*
 * Chooses between nothing, a placeholder and the journey. The wrapper counts how often its page
 * has shown and uses that count as the journey's key, so a new showing mounts a new journey, whose
 * hook reads the stored flag afresh. The journey then waits for the flag and fades out when the
 * hook gives it the times.
 */
import { useState } from 'react';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useIsBehind } from '@/lumo/src/components/common/WaitingPage';
import { recordsOf } from '@/lumo/src/utils/serverData';
import { MotionView } from '@/platform/motion';

import { StepProgressIndicator } from './StepProgressIndicator';
import type { IStepProgressIndicatorWrapperProps } from './types';
import { useStepProgressIndicator } from './useStepProgressIndicator';

/** Where the customer's journey has got to. It begins anew each time that its page shows. */
export function StepProgressIndicatorWrapper(journey: IStepProgressIndicatorWrapperProps) {
  const isBehind = useIsBehind();
  // A page that begins behind its skeleton starts at 0, one that shows at once at 1.
  const [seen, setSeen] = useState({ times: Number(!isBehind), isBehind });
  // Set while rendering and not in an effect, so that React starts over before the outdated key
  // reaches the screen. The comparison ends the loop. Going behind adds 0, coming back adds 1.
  if (seen.isBehind !== isBehind) setSeen({ times: seen.times + Number(!isBehind), isBehind });
  if (recordsOf(journey.steps).length === 0) return null;
  // The old one stays behind a skeleton: with another height it would move the customer's place in the page.
  return seen.times > 0 ? <Journey key={seen.times} {...journey} /> : <Placeholder />;
}

/**
 * Serves both waits, for the page and for the flag, so the height stays the same from one to the
 * other.
 */
const Placeholder = () => <SkeletonBone width="100%" height={120} />;

function Journey({ config, steps, cta, from = 'STEP_PROGRESS_INDICATOR' }: IStepProgressIndicatorWrapperProps) {
  const [{ isVisible, fade }, actions] = useStepProgressIndicator({ config, steps, cta, from });
  if (isVisible === undefined) return <Placeholder />;
  if (!isVisible) return null;
  return (
    <MotionView motion={fade ? fadeOut(fade) : undefined}>
      <StepProgressIndicator config={config} steps={steps} cta={cta} actions={actions} />
    </MotionView>
  );
}

/**
 * "forwards" holds the opacity at 0 once the fade is over; without it the band could flash up
 * again before the hook's timer removes it.
 */
const fadeOut = ({ delay, duration }: { delay: number; duration: number }) =>
  ({
    animationName: { to: { opacity: 0 } },
    animationDelay: delay,
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationFillMode: 'forwards',
  }) as const;
