import { isFunction } from 'es-toolkit';
import { use, useState } from 'react';

import { AskedAt, nextMoment } from './askedAt';

/**
 * State of a card that knows more than the answer it is drawn from: done, added, claimed. It is `sent` again with the
 * next answer that was asked for later, as that one knows. What the customer is choosing or typing is `useState`.
 */
export function useUntilNextAnswer<Value>(sent: Value) {
  const askedAt = use(AskedAt);
  const [known, setKnown] = useState<{ value: Value; since: number }>();
  const isOver = known !== undefined && known.since < askedAt;
  if (isOver) setKnown(undefined);

  function know(next: Value | ((now: Value) => Value)): void {
    const since = nextMoment();
    setKnown((before) => ({ since, value: isFunction(next) ? next(before ? before.value : sent) : next }));
  }
  return [isOver || !known ? sent : known.value, know] as const;
}
