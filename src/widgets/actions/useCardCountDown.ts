import { use, useState } from 'react';

import { AskedAt, useUntilNextAnswer } from '@/core/answers';
import { amount } from '@/core/shape';

interface ICountDown {
  /** When it ends, in milliseconds since the epoch. */
  timer: number;
  showTimer: boolean;
}

const NONE: ICountDown = { timer: 0, showTimer: false };
const countDownOf = (duration: number): ICountDown =>
  duration ? { timer: Date.now() + duration, showTimer: true } : NONE;

/** Starts anew with each page that sends a `timer` (in milliseconds), and whenever the answer to a press asks for it. */
export function useCardCountDown(timer: unknown) {
  const duration = amount(timer) ?? 0;
  const askedAt = use(AskedAt);
  const [sent, setSent] = useState(() => ({ duration, askedAt, countDown: countDownOf(duration) }));
  if (sent.duration !== duration || sent.askedAt !== askedAt)
    setSent({ duration, askedAt, countDown: countDownOf(duration) });
  const [countDown, setCountDown] = useUntilNextAnswer(sent.countDown);
  // One may end after its successor has been asked for.
  const [ended, setEnded] = useState<ICountDown>();
  return {
    duration,
    timerData: countDown === ended ? NONE : countDown,
    startCountDown: (wait: number) => setCountDown(countDownOf(wait)),
    stopCountDown: () => setEnded(countDown),
  };
}
