import { noop } from 'es-toolkit';

import { type IEndpointAnswer, isUnderWay, reportEvent, type useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { apxor } from '@/platform/marketing/apxor';
import { checkIsLoggedIn } from '@/session/user';
import type { IAppUtilities } from '@/stores/app-utilities';
import { HABIT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { CtaAction } from '../ctaAction';
import type { ICtaPress } from './ctaPress';
import type { IHabitTasksCount } from './HabitTasksCount';

interface IPage {
  onEventSwitch: ReturnType<typeof useEventSwitch>['onEventSwitch'];
  utilities: IAppUtilities['actions'];
  setHabitTasksCount: (counts: IHabitTasksCount) => void;
  resetHabitTasksCount: () => void;
  /** Told of each call of the back end when it begins, and when it has been dealt with. */
  countCall: (change: 1 | -1) => void;
}

interface IHabitAction extends CtaAction {
  /** Names the habit. */
  code?: string;
  event?: string;
  category?: string;
}

function reportReward({ analyticsData }: CtaAction, reward: unknown): void {
  apxor.setUserCustomInfo({ Reward: reward });
  reportEvent({ ...analyticsData, eventData: { ...analyticsData?.eventData, rewardAmount: reward } });
}

/** What widgets can ask of their page. */
export function createPageActions({
  onEventSwitch,
  utilities,
  countCall,
  setHabitTasksCount,
  resetHabitTasksCount,
}: IPage) {
  async function askBackEnd({ onClickEventData: cta, callBack, type }: ICtaPress): Promise<void> {
    function onDone(answer: IEndpointAnswer): void {
      callBack?.({ action: 'ENDPOINT', ...answer });
      const { reward } = answer.data;
      if (reward && type === 'REWARD') reportReward(cta, reward);
      else reportEvent({ ...cta.analyticsData });
    }
    countCall(1);
    await onEventSwitch('ENDPOINT', { ...cta.actionData, onDone }).finally(() => countCall(-1));
  }

  function handOn({ onClickEventData: cta, callBack }: ICtaPress): void {
    const { action = '', actionData, analyticsData } = cta;
    const isForCart = action === 'ADD_TO_CART' || action === 'ADD_TO_CART_MULTIPLE';
    const data = isForCart ? { ...actionData, onDone: () => callBack?.({ action }) } : actionData;
    onEventSwitch(action, data).catch(logError);
    if (!isForCart) callBack?.();
    reportEvent({ ...analyticsData });
  }

  /** Runs what a widget's button stands for. Never rejects. */
  async function onCtaClick(press: ICtaPress): Promise<void> {
    try {
      const cta = press.onClickEventData;
      if (!cta.action || isUnderWay(cta)) return;
      if (cta.action === 'ENDPOINT') await askBackEnd(press);
      else handOn(press);
    } catch (error) {
      logError(error);
    }
  }

  /** For the habits' own widgets. Their dialog tells why a call was refused. */
  async function onHabitActionClicked({ action = '', actionData, analyticsData, code, event, category }: IHabitAction) {
    const data = action === 'ENDPOINT' ? { ...actionData, onRefused: noop } : actionData;
    const answer = await onEventSwitch(action, data, code);
    if (event) triggerAllAnalyticsEvents(event, { category, code }, HABIT_WIDGET);
    else if (analyticsData?.eventData && (action !== 'ENDPOINT' || answer?.status)) reportEvent(analyticsData);
    return answer;
  }

  function reloadData(): void {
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
