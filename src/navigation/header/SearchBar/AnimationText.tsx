import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

import { useIsInSight } from '@/lumo/src/hooks';

export interface IAnimationTextProps {
  textToAnimate?: string;
  /** Called when the word has been typed and has stood for its time. */
  onAnimationComplete?: () => void;
  /** Milliseconds for each character; with 0 the word is there at once. */
  textIncrementInterval?: number;
  /** Milliseconds that the whole word stands. */
  waitTime?: number;
}

/** Types one word, anew when its screen comes back into sight. Another word needs another `key`. */
export function AnimationText({
  textToAnimate = '',
  onAnimationComplete = noop,
  textIncrementInterval = 0,
  waitTime = 1000,
}: IAnimationTextProps) {
  const characters = Array.from(textToAnimate);
  const { length } = characters;
  const isTyped = textIncrementInterval > 0;
  const [typedCount, setTypedCount] = useState(0);
  const isInSight = useIsInSight();

  useEffect(() => {
    if (!isInSight || !isTyped || length === 0) return undefined;
    let count = 0;
    const typing = setInterval(() => {
      count += 1;
      setTypedCount(count);
      if (count === length) clearInterval(typing);
    }, textIncrementInterval);
    return () => clearInterval(typing);
  }, [isInSight, isTyped, length, textIncrementInterval]);

  const complete = useEffectEvent(onAnimationComplete);
  useEffect(() => {
    if (!isInSight) return undefined;
    const end = setTimeout(() => complete(), textIncrementInterval * length + waitTime);
    return () => clearTimeout(end);
  }, [isInSight, length, textIncrementInterval, waitTime]);

  return isTyped ? characters.slice(0, typedCount).join('') : textToAnimate;
}
