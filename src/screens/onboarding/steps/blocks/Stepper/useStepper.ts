/*
 * Takes one page of a stepper from its load actions to the call of onDone. Input from the page's
 * widget enables the footer, whose press sends that input along with its actions; a finishing
 * animation must then end, fail or time out before onDone is called. The animation goes from
 * waiting to playing to over and never back. Neither it nor the press is reset, so a new page
 * needs a new mount of the hook.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { appActionsWithUserInput } from '@/actions';
import type { IAnimationHandle } from '@/platform/animation';
import { handleSound } from '@/utils/feedback';

import { countsAsInput } from '../../deadEnds';
import { useStepActions } from '../../useStepActions';
import type { IStepperPage } from './shape';

/** A player may never report its end. */
const LONGEST_ANIMATION = 10_000;

/** One page's life: its input, its one press of the footer, and its finishing animation. */
export function useStepper({ onLoadActions, footerCta, onFinishAnimationData }: IStepperPage, onDone: () => void) {
  const { runStepActions } = useStepActions();
  const [selectedData, setSelectedData] = useState<unknown>();
  const [animation, setAnimation] = useState<'waiting' | 'playing' | 'over'>(
    onFinishAnimationData ? 'waiting' : 'over',
  );
  const animationPlayerRef = useRef<IAnimationHandle>(null);
  // A ref changes at once, so a second press that comes before the next render is stopped too.
  const wasPressed = useRef(false);
  const playAnimation = animation === 'playing';

  const arrive = useEffectEvent(() => void runStepActions(onLoadActions));
  useEffect(() => arrive(), []);

  function handleFooterCtaClick(): void {
    if (wasPressed.current) return;
    wasPressed.current = true;
    void runStepActions(appActionsWithUserInput(footerCta?.actions ?? [], { selectedData }, { selectedData }));
    // Here this means that the page has no animation or that it failed before the press. The
    // actions above are not waited for.
    if (animation === 'over') return onDone();
    setAnimation('playing');
    animationPlayerRef.current?.play();
    if (onFinishAnimationData?.sound) handleSound(onFinishAnimationData.sound);
  }

  function onAnimationComplete(): void {
    // An end reported before the press, or after the page is over, must not call onDone.
    if (!playAnimation) return;
    setAnimation('over');
    onDone();
  }

  // Reads the latest onDone without being a dependency, so a new callback does not restart the ten
  // seconds.
  const giveUp = useEffectEvent(onAnimationComplete);
  useEffect(() => {
    if (!playAnimation) return undefined;
    const timer = setTimeout(() => giveUp(), LONGEST_ANIMATION);
    return () => clearTimeout(timer);
  }, [playAnimation]);

  return {
    isCtaDisabled: !countsAsInput(selectedData),
    handleWidgetAction: (input: unknown) => setSelectedData(input),
    handleFooterCtaClick,
    playAnimation,
    animationPlayerRef,
    onAnimationComplete,
    // A failure during play counts as the end; one before the press just lets that press finish
    // the page.
    onAnimationFailure: () => (playAnimation ? onAnimationComplete() : setAnimation('over')),
    /** The press may have come before the file. */
    onAnimationLoaded: () => playAnimation && animationPlayerRef.current?.play(),
  };
}
