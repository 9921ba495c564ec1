/*
 * Turns presses on cards, and their loading, into actions, pages and reports. The page passes in
 * what its hooks returned and gets plain handlers back, so no hook is called here. Growth cards
 * and most branches of the habit cards go through the event switch, consultation cards through
 * their own handler, and pages of the habit site through a generated address. Reports don't wait
 * for the outcome of an action.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';

import { type ActionData, type useEventSwitch } from '@/actions';
import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { list, record, text } from '@/core/shape';
import { generateHabitWebViewUrl } from '@/session/own-addresses';
import { analytics, EVENT_MAP, GROWTH_CARD_WIDGET, HABIT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { useConsultCardClicked } from './useConsultCardClicked';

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

interface IHabitCardAction {
  action?: string;
  actionData?: ActionData | null;
  /** Page of the habit site that opens when there is no `btnAction`. */
  ctaAction?: string;
  btnAction?: string;
  btnActionData?: ActionData | null;
  /** The page shows rewards, which may have a tab of their own. */
  isOpenRewards?: boolean;
  code?: string;
  event?: string;
  category?: string;
}

interface IPage extends ReturnType<typeof useEventSwitch>, ReturnType<typeof useConsultCardClicked> {
  /** Names the page in the reports. */
  entryPoint: string;
}

/**
 * Describes only the part of the configuration that is looked at here, the labels of the tabs.
 */
const tabBar = record({ tabs: list(record({ label: text })) });

/**
 * Reads the store at the moment of the press, so a configuration that arrived after the handlers
 * were made still counts. Without tabs the answer is no.
 */
const hasRewardsTab = (): boolean =>
  tabBar(useAppConfigStore.getState().appConfig?.bottomTabs)?.tabs?.some(({ label }) => label === 'Rewards') ?? false;

/** What the cards of the home page ask for, on whichever page they stand. */
export function createCardActions({ onEventSwitch, handleConsultCardClicked, entryPoint }: IPage) {
  // Failures of the promise end in the log, so the handlers can call this without waiting or
  // catching.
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
    // `newAction` wins as soon as it has a member. null and {} fall back to `action` with its
    // address, page and code, while { actionName: 'X' } runs X without data or code.
    if (isEmpty(newAction)) run(action, { url: actionUrl, page }, code);
    else run(newAction?.actionName, newAction?.params);
    triggerAllAnalyticsEvents(event, { page }, GROWTH_CARD_WIDGET);
  }

  function onConsultCardClicked({ action, actionData, eventData, ctaText }: IConsultCardAction) {
    // `eventData` is spread last and may replace the first two: with { text: 'B' } the report says
    // B, whatever `ctaText` holds.
    const analyticsData = { Entrypoint: entryPoint, text: text(ctaText) ?? '', ...eventData };
    handleConsultCardClicked({ action: text(action), actionData, analyticsData });
  }

  // Navigates only once the address is there. If generating it fails, nothing opens and the caller
  // gets the rejection.
  async function openHabitPage(url: string, isRewardsPage: boolean, code = ''): Promise<void> {
    const params = { url: await generateHabitWebViewUrl(url, code), trackerCode: code };
    navigate(isRewardsPage ? SCREENS.WEBPAGE_TRACKER : SCREENS.WEBPAGE, params);
  }

  function onHabitHairTrackerClick(card: IHabitCardAction) {
    const { action, actionData, btnAction, btnActionData, code, category } = card;
    // A card with a `btnAction` names its page in that action's data, one without it in
    // `ctaAction`.
    const page = text(btnAction ? btnActionData?.url : card.ctaAction) ?? '';
    // All three must hold: the card asks for rewards, the path begins with "/habit", and the app
    // has a tab labelled exactly "Rewards".
    const isRewardsPage = Boolean(card.isOpenRewards) && page.startsWith('/habit') && hasRewardsTab();
    // The order decides. APP_NAV with data comes before all else; then a habit page opens for a
    // card without `btnAction`, or for a WEB_VIEW that leads to rewards; the rest run their
    // `btnAction`. A WEB_VIEW to "/habit/x" with `isOpenRewards` thus opens the tracker's screen
    // if there is a Rewards tab, and otherwise runs as an ordinary action.
    if (action === 'APP_NAV' && actionData) run(action, actionData);
    else if (!btnAction || (btnAction === 'WEB_VIEW' && isRewardsPage)) {
      openHabitPage(page, isRewardsPage, code).catch(logError);
    } else run(btnAction, btnActionData, code);
    // Reported whichever branch was taken, even while the page's address is still being generated.
    triggerAllAnalyticsEvents(card.event ?? '', { category, code }, HABIT_WIDGET);
  }

  return {
    onHabitHairTrackerClick,
    // Loading a card only reports; it runs no action.
    onHabitHomePageLoad: (event: string, category?: string, code?: string) =>
      triggerAllAnalyticsEvents(event, { category, code }, HABIT_WIDGET),
    onGrowthActionClicked,
    onConsultCardClicked,
    onHomeCategoryCardClick: (category: string) =>
      analytics.trigger(EVENT_MAP.HOME_CATEGORY_CARD_CLICKED, { Category: category }),
    onGrowthCardLoad: (event: string, page?: string) => triggerAllAnalyticsEvents(event, { page }, GROWTH_CARD_WIDGET),
  };
}
