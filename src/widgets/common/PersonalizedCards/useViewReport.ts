import { useEffect, useEffectEvent } from 'react';

import { textOf } from '@/lumo/src/utils/serverData';

import type { IPersonalizedCard, IPersonalizedCardActions } from './personalizedCard';

/** Reports a card that has a name once, as it is when it first shows. */
export function useViewReport(card: IPersonalizedCard, actions?: IPersonalizedCardActions): void {
  const report = useEffectEvent(() => {
    const [from, diagnosis] = [textOf(card.from), textOf(card.diagnosis)];
    const productIds = Array.isArray(card.productIds) ? card.productIds : [];
    if (from) actions?.onPersonalizedComponentView?.({ from, diagnosis, productIds });
  });
  useEffect(() => report(), []);
}
