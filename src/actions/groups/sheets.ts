import { textOf } from '@/lumo/src/utils/serverData';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';
import {
  useAnimationOverlayStore,
  useAppRatingModalStore,
  useBottomSheetModalNudgeStore,
  useFocusNudgeStore,
  useGenericBottomSheetStore,
} from '@/stores/overlays';

import type { ActionData, IActionTable } from '../actionTable';

/** The card that sends it has a modal of its own, and hands over the operations that fill and show it. */
function openModal(data: ActionData): void {
  const { setModalData, setIsDisplayed } = data;
  if (typeof setModalData === 'function') setModalData(data);
  if (typeof setIsDisplayed === 'function') setIsDisplayed(true);
}

function openRatingModal({ showRatingModal, ...data }: ActionData): void {
  if (showRatingModal !== true) return;
  const [trigger, screen] = [textOf(data.trigger), textOf(data.screen)];
  // The back end has a content for each type. Where none is given, the occasion is one.
  useAppRatingModalStore.getState().setCustomData({ type: textOf(data.type) || trigger, trigger, screen });
}

export const sheetActions: IActionTable = {
  OPEN_BOTTOM_SHEET: (data) => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data }),
  OPEN_BOTTOM_SHEET_NUDGE: (data) => useBottomSheetModalNudgeStore.getState().setBottomSheetNudgeData(data),
  OPEN_MODAL: openModal,
  OPEN_RATING_MODAL: openRatingModal,
  SET_ANIMATION_OVERLAY: (data) => useAnimationOverlayStore.getState().setAnimationData(data),
  START_FOCUS_NUDGE: ({ flowName }) => useFocusNudgeStore.getState().setShowFocusNudge(textOf(flowName)),
  START_ON_BOARDING: (data) => useOnBoardingFlowStore.getState().setFlowId(data),
};
