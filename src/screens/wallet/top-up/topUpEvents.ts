import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import { amountToPay } from '../amountRules';
import type { INamedEvent } from './pageShape';

/** Fires an event that the page names. Its own properties hold over ours. */
export function report(named?: INamedEvent, properties?: { amount: string | number }): void {
  if (named?.event) triggerAllAnalyticsEvents(named.event, { ...properties, ...named.props }, DEFAULT_WIDGET);
}

/** The page's action for paying what was entered; nothing without an action or an amount. */
export function payAction(lumoEvent: INamedEvent | undefined, entered: string) {
  const amount = amountToPay(entered);
  return amount && lumoEvent?.event ? { name: lumoEvent.event, data: { ...lumoEvent.props, amount } } : undefined;
}
