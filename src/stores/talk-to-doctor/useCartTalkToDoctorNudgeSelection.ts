import { useState } from 'react';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { whenCustomerLeaves } from '@/session/customer';
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';

/** As the source of a removal it means that the app itself takes the choice back, which is no event. */
export const CLEAR = 'Clear';

const KEY = ProtectedStorageAsync.keys.CART_TALK_TO_DOCTOR_NUDGE_SELECTED;

/** The call is asked for with one order: the next cart must not promise another. */
export const forgetTalkToDoctor = () => ProtectedStorageAsync.removeItem(KEY);

/** Called at start: the choice to see a doctor belongs to the customer who made it. */
export function startTalkToDoctor(): void {
  whenCustomerLeaves(forgetTalkToDoctor);
}

/** Whether the customer of the cart wants to talk to a doctor. The choice outlives the run. */
export function useCartTalkToDoctorNudgeSelection({ coupon }: { coupon?: { value?: string } | null } = {}) {
  const [isNudgeSelected, setIsNudgeSelected] = useState(false);
  const [isSelectingNudge, setIsSelectingNudge] = useState(false);
  const report = (opted: 'Yes' | 'No', source: string) =>
    triggerAnalyticsEvents(EVENT_MAP.OPT_TALK_TO_DOCTOR, { opted, source, couponCodeValue: coupon?.value || '' });

  /** `choose` takes the time that storage takes, and tells how the choice stands afterwards. */
  async function settle(choose: () => Promise<boolean>): Promise<void> {
    setIsSelectingNudge(true);
    setIsNudgeSelected(await choose());
    setIsSelectingNudge(false);
  }

  const actions = {
    setNudgeSelection: () =>
      settle(async () => {
        report('Yes', 'Cart');
        await ProtectedStorageAsync.setItem(KEY, 'Yes');
        return true;
      }),
    removeNudgeSelection: (source = 'Cart') =>
      settle(async () => {
        if (source !== CLEAR) report('No', source);
        await ProtectedStorageAsync.removeItem(KEY);
        return false;
      }),
    setInitialNudgeSelection: () => settle(async () => (await ProtectedStorageAsync.getItem(KEY)) === 'Yes'),
  };
  return [{ isNudgeSelected, isSelectingNudge }, actions] as const;
}
