import { use, useEffect, useEffectEvent } from 'react';

import { AskedAt } from '@/core/answers';
import { textOf } from '@/lumo/src/utils/serverData';

import type { IPersonalizedCard, IPersonalizedCardActions } from './personalizedCard';

/** Reports a card that has a name once for each answer of its page, as it is when that comes to show. */
export function useViewReport(card: IPersonalizedCard, actions?: IPersonalizedCardActions): void {
  const report = useEffectEvent(() => {
    const [from, diagnosis] = [textOf(card.from), textOf(card.diagnosis)];
    const productIds = Array.isArray(card.productIds) ? card.productIds : [];
    if (from) actions?.onPersonalizedComponentView?.({ from, diagnosis, productIds });
  });
  const askedAt = use(AskedAt);
  useEffect(() => report(), [askedAt]);
}
