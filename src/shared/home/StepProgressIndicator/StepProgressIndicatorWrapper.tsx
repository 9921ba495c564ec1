import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { MotionView } from '@/platform/motion';

import { StepProgressIndicator } from './StepProgressIndicator';
import type { IStepProgressIndicatorWrapperProps } from './types';
import { useStepProgressIndicator } from './useStepProgressIndicator';

/** Where the customer's journey has got to. */
export function StepProgressIndicatorWrapper({
  config,
  steps,
  cta,
  from = 'STEP_PROGRESS_INDICATOR',
}: IStepProgressIndicatorWrapperProps) {
  const [{ hasSteps, visibility, fade }, actions] = useStepProgressIndicator({ config, steps, cta, from });
  if (!hasSteps || visibility === 'hidden') return null;
  if (visibility === 'unknown') return <SkeletonBone width="100%" height={120} />;
  return (
    <MotionView motion={fade ? fadeOut(fade) : undefined}>
      <StepProgressIndicator config={config} steps={steps} cta={cta} actions={actions} />
    </MotionView>
  );
}

const fadeOut = ({ delay, duration }: { delay: number; duration: number }) =>
  ({
    animationName: { to: { opacity: 0 } },
    animationDelay: delay,
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationFillMode: 'forwards',
  }) as const;
