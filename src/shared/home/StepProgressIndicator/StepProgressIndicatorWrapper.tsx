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
  const [{ isVisible, fade }, actions] = useStepProgressIndicator({ config, steps, cta, from });
  if (!isVisible) return null;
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
