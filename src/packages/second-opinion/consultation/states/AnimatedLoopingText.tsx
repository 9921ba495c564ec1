import { useEffect, useState } from 'react';

import Typography from '@/lumo/src/components/common/Typography';
import { MotionView, useReducedMotion } from '@/platform/motion';

const FADE_IN = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 400 } as const;

/** One text after the other, each for `loopDelay` milliseconds. */
export function AnimatedLoopingText({ textArray, loopDelay }: { textArray: readonly string[]; loopDelay: number }) {
  const [turn, setTurn] = useState(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    const timer = setInterval(() => setTurn((last) => last + 1), loopDelay);
    return () => clearInterval(timer);
  }, [textArray, loopDelay]);

  const text = textArray[turn % textArray.length];
  if (!text) return null;
  return (
    <MotionView key={text} motion={isStill ? undefined : FADE_IN}>
      <Typography variant="body-base-bold" style={{ textAlign: 'center' }}>
        {text}
      </Typography>
    </MotionView>
  );
}
