import isEmpty from 'es-toolkit/compat/isEmpty';

import { type ActionData, type useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { text } from '@/core/shape';
import { analytics, EVENT_MAP, GROWTH_CARD_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

interface IGrowthAction {
  action?: string;
  actionUrl?: string;
  /** Names the habit. */
  code?: string;
  page?: string;
  event?: string;
  /** Takes the place of `action` and `actionUrl`. */
  newAction?: { actionName?: string; params?: ActionData } | null;
}

interface IConsultCardAction {
  action?: string;
  actionData?: ActionData | null;
  eventData?: object | null;
  ctaText?: string;
}

interface IPage extends ReturnType<typeof useEventSwitch> {
  /** Names the page in the reports. */
  entryPoint: string;
}

/** What the cards of the home page ask for, on whichever page they stand. */
export function createCardActions({ onEventSwitch, entryPoint }: IPage) {
  const run = (action: unknown, data?: ActionData | null, code?: string): void =>
    void onEventSwitch(text(action) ?? '', data, code).catch(logError);

  function onGrowthActionClicked({
    action,
    actionUrl = '',
    code = '',
    page = '',
    event = '',
    newAction,
  }: IGrowthAction) {
    if (isEmpty(newAction)) run(action, { url: actionUrl, page }, code);
    else run(newAction?.actionName, newAction?.params);
    triggerAllAnalyticsEvents(event, { page }, GROWTH_CARD_WIDGET);
  }

  function onConsultCardClicked({ action, actionData, eventData, ctaText }: IConsultCardAction) {
    const analyticsData = { Entrypoint: entryPoint, text: text(ctaText) ?? '', ...eventData };
    analytics.trigger(EVENT_MAP.CTA_CLICKED, { ...analyticsData, ...actionData, action: text(action) ?? '' });
    run(action, actionData);
    if (actionData?.path === 'WebPage') analytics.trigger(EVENT_MAP.FORM_CLICKED_LUMO, analyticsData);
    if (actionData?.path === 'Consult') analytics.trigger(EVENT_MAP.CONSULT_CLICKED, analyticsData);
  }

  return {
    onGrowthActionClicked,
    onConsultCardClicked,
    onHomeCategoryCardClick: (category: string) =>
      analytics.trigger(EVENT_MAP.HOME_CATEGORY_CARD_CLICKED, { Category: category }),
    onGrowthCardLoad: (event: string, page?: string) => triggerAllAnalyticsEvents(event, { page }, GROWTH_CARD_WIDGET),
  };
}
