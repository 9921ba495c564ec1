import type { StoreApi } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { useOnBoardingFlowStore } from '../onboarding-flow';
import { useAnimationOverlayStore } from './useAnimationOverlayStore';
import { useAppRatingModalStore } from './useAppRatingModalStore';
import { useBottomIslandStore } from './useBottomIslandStore';
import { useBottomSheetModalNudgeStore } from './useBottomSheetModalNudgeStore';
import { useFocusNudgeStore } from './useFocusNudgeStore';
import { useGenericBottomSheetStore } from './useGenericBottomSheetStore';

const empty = <T>(store: StoreApi<T>) => store.setState(store.getInitialState(), true);

/** Called at start: what lies over the screens was meant for the customer who leaves. */
export function startOverlays(): void {
  whenCustomerLeaves(() => {
    empty(useGenericBottomSheetStore);
    empty(useAnimationOverlayStore);
    empty(useAppRatingModalStore);
    empty(useFocusNudgeStore);
    empty(useBottomSheetModalNudgeStore);
    empty(useBottomIslandStore);
    // A launch begins the flow before it hears that the last run's customer has left.
    if (useRawUserStore.getState().isCustomerKnown) empty(useOnBoardingFlowStore);
  });
}
