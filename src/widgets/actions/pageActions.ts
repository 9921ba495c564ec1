/*
 * Gathers what a page offers its widgets around one event switch. Ordinary presses share a single
 * click operation under four names, while the habit widgets have one that returns the answer to
 * them. The others pass on or reset the habit counts, ask for the home page again and fetch the
 * wallet's points.
 */
import { reportEvent } from '@/actions';
import { checkIsLoggedIn } from '@/session/user';
import type { IAppUtilities } from '@/stores/app-utilities';
import { HABIT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { CtaAction } from '../ctaAction';
import { createCtaClick, type IButtonsPage } from './createCtaClick';
import type { IHabitTasksCount } from './HabitTasksCount';

interface IPage extends IButtonsPage {
  utilities: IAppUtilities['actions'];
  setHabitTasksCount: (counts: IHabitTasksCount) => void;
  resetHabitTasksCount: () => void;
}

interface IHabitAction extends CtaAction {
  /** Names the habit. */
  code?: string;
  /**
   * When set, it is reported in place of `analyticsData`, whatever the answer.
   */
  event?: string;
  category?: string;
}

/** What widgets can ask of their page. */
export function createPageActions({
  onEventSwitch,
  utilities,
  countCall,
  setHabitTasksCount,
  resetHabitTasksCount,
}: IPage) {
  const onCtaClick = createCtaClick({ onEventSwitch, countCall });

  /** For the habits' own widgets, which tell the customer themselves what came of a call. */
  async function onHabitActionClicked({ action = '', actionData, analyticsData, code, event, category }: IHabitAction) {
    const data = action === 'ENDPOINT' ? { ...actionData, isSilent: () => true } : actionData;
    // A rejection passes to the caller, and then no event is reported.
    const answer = await onEventSwitch(action, data, code);
    // Without `event`, a call of the back end is reported only if its status is truthy.
    if (event) triggerAllAnalyticsEvents(event, { category, code }, HABIT_WIDGET);
    else if (analyticsData?.eventData && (action !== 'ENDPOINT' || answer?.status)) reportEvent(analyticsData);
    return answer;
  }

  function reloadData(): void {
    // Clears the counts before the new page is asked for, so the old ones don't outlast it.
    resetHabitTasksCount();
    utilities.setHomeRefetch(true);
  }

  function handleOnRewardEarned(): void {
    reloadData();
    if (checkIsLoggedIn()) utilities.fetchDigitalWalletPoints();
  }

  return {
    onCtaClick,
    onCardClick: onCtaClick,
    onProgressClick: onCtaClick,
    onTaskCompleted: onCtaClick,
    setHabitTasksCount,
    reloadData,
    handleOnRewardEarned,
    onHabitActionClicked,
  };
}
