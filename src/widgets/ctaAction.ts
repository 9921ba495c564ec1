/** What the button of a card does, as its page describes it. */
export interface CtaAction {
  action?: string;
  actionData?: Readonly<Record<string, unknown>>;
  analyticsData?: { eventName?: string; eventData?: Readonly<Record<string, unknown>> };
}
