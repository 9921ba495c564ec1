import { anyRecord, openRecord, record, text } from '@/core/shape';

/** What the button of a card does, as its page describes it. */
export interface CtaAction {
  action?: string;
  actionData?: Readonly<Record<string, unknown>>;
  analyticsData?: { eventName?: string; eventData?: Readonly<Record<string, unknown>> };
}

export const ctaAction = record({
  action: text,
  actionData: anyRecord,
  analyticsData: openRecord({ eventName: text, eventData: anyRecord }),
});
