import { type ActionData, useEventSwitch } from '@/actions';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

interface ICardAnalytics {
  eventName?: string;
  eventData?: object | null;
}

/** Runs what a card of a carousel is for. */
export function useCarouselCardAction() {
  const { onEventSwitch } = useEventSwitch();

  function onCarouselCardClick(action: string, actionData?: ActionData, analytics?: ICardAnalytics | null): void {
    void onEventSwitch(action, actionData);
    handleFeedback({ type: FEEDBACK_STYLES.TAP });
    const { eventName, eventData } = analytics ?? {};
    if (eventName && eventData) triggerAllAnalyticsEvents(eventName, eventData, DEFAULT_WIDGET);
  }
  return { onCarouselCardClick };
}
