/*
 * Reports a press on a consultation card, runs its action, and reports two destinations a second
 * time under events of their own.
 */
import { type ActionData, useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { analytics, EVENT_MAP } from '@/utils/analytics';

interface IConsultCardClick {
  action?: string;
  actionData?: ActionData | null;
  analyticsData?: object;
}

/** Runs and reports what a card for consultations asks for. */
export function useConsultCardClicked() {
  const { onEventSwitch } = useEventSwitch();

  function handleConsultCardClicked({ action = '', actionData, analyticsData }: IConsultCardClick): void {
    // Later spreads win: the action's data replaces fields of the same name in `analyticsData`,
    // and `action` replaces both.
    analytics.trigger(EVENT_MAP.CTA_CLICKED, { ...analyticsData, ...actionData, action });
    // Not awaited, so a rejection is logged and the reports below still go out.
    onEventSwitch(action, actionData).catch(logError);
    if (actionData?.path === 'WebPage') analytics.trigger(EVENT_MAP.FORM_CLICKED_LUMO, analyticsData);
    if (actionData?.path === 'Consult') analytics.trigger(EVENT_MAP.CONSULT_CLICKED, analyticsData);
  }
  return { handleConsultCardClicked };
}
