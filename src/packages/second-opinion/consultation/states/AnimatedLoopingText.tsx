import { useEffect, useState } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import Typography from '@/lumo/src/components/common/Typography';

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
    <Animated.View key={text} style={!isStill && FADE_IN}>
      <Typography variant="body-base-bold" style={{ textAlign: 'center' }}>
        {text}
      </Typography>
    </Animated.View>
  );
}
