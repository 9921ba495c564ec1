/*
 * Turns a press on a widget into work for the page's event switch. After a guard the press goes
 * one of two ways: a call of the back end is counted and awaited, and any other action is handed
 * on without waiting. The analytics of a call wait for its `onDone`, those of other actions go out
 * at once.
 */
import { noop } from 'es-toolkit';

import { type IEndpointAnswer, isUnderWay, reportEvent, type useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { apxor } from '@/platform/marketing/apxor';

import type { CtaAction } from '../ctaAction';
import type { ICtaPress } from './ctaPress';

export interface IButtonsPage {
  onEventSwitch: ReturnType<typeof useEventSwitch>['onEventSwitch'];
  /** Told of each call of the back end when it begins, and when it has been dealt with. */
  countCall?: (change: 1 | -1) => void;
}

function reportReward({ analyticsData }: CtaAction, reward: unknown): void {
  apxor.setUserCustomInfo({ Reward: reward });
  reportEvent({ ...analyticsData, eventData: { ...analyticsData?.eventData, rewardAmount: reward } });
}

/** Makes the operation that runs what a widget's button stands for. It never rejects. */
export function createCtaClick({ onEventSwitch, countCall = noop }: IButtonsPage) {
  async function askBackEnd({ onClickEventData: cta, callBack, type }: ICtaPress): Promise<void> {
    function onDone(answer: IEndpointAnswer): void {
      callBack?.({ action: 'ENDPOINT', ...answer });
      const { reward } = answer.data;
      // A falsy reward, such as 0, goes out as the plain event.
      if (reward && type === 'REWARD') reportReward(cta, reward);
      else reportEvent({ ...cta.analyticsData });
    }
    countCall(1);
    // Counted down in `finally`, so that a rejected call doesn't leave the page waiting.
    await onEventSwitch('ENDPOINT', { ...cta.actionData, onDone }).finally(() => countCall(-1));
  }

  function handOn({ onClickEventData: cta, callBack }: ICtaPress): void {
    const { action = '', actionData, analyticsData } = cta;
    const isForCart = action === 'ADD_TO_CART' || action === 'ADD_TO_CART_MULTIPLE';
    // The cart calls back through `onDone`; the direct call below would tell the card before the
    // product is in.
    const data = isForCart ? { ...actionData, onDone: () => callBack?.({ action }) } : actionData;
    onEventSwitch(action, data).catch(logError);
    if (!isForCart) callBack?.();
    reportEvent({ ...analyticsData });
  }

  return async function onCtaClick(press: ICtaPress): Promise<void> {
    try {
      const cta = press.onClickEventData;
      if (!cta.action || isUnderWay(cta)) return;
      if (cta.action === 'ENDPOINT') await askBackEnd(press);
      else handOn(press);
    } catch (error) {
      logError(error);
    }
  };
}
