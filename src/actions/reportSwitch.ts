import { useAppConfigStore } from '@/config/appConfig';
import { EVENT_MAP, triggerAllAnalyticsEvents } from '@/utils/analytics';

/** Tells, where the configuration asks for it, which actions servers and pages still use. */
export function reportSwitch(source: string, action: string): void {
  if (useAppConfigStore.getState().appConfig?.shouldFireAppActionsEvent !== true) return;
  triggerAllAnalyticsEvents(EVENT_MAP.EVENT_SWITCH_USED, { Source: source, Action: action }, '');
}
