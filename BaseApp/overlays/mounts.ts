/*
 * Lists the overlays that the app can mount over its screens. Most pair a small hook, which reads
 * from a store whether the overlay is wanted, with a dynamic import of its code, and lazyOverlay
 * joins the two. The hooks decide on presence alone; the overlays read their data themselves.
 */
import { lazyOverlay } from '@/core/lazy';
import {
  useAnimationOverlayStore,
  useAppRatingModalStore,
  useBottomSheetModalNudgeStore,
  useFocusNudgeStore,
  useGenericBottomSheetStore,
} from '@/stores/overlays';
import { useATCBottomSheetStore } from '@/stores/suggestions';

import type { IMounts } from '../root/mounts';
import { BottomIslandContainer } from './bottom-island';

/**
 * Answers with a boolean, so one animation replacing another does not render the hook's user
 * again.
 */
const useHasAnimation = () => useAnimationOverlayStore(({ animationData }) => animationData !== null);
const useIsSheetOpen = () => useGenericBottomSheetStore(({ bottomSheetData }) => Boolean(bottomSheetData?.isEnable));
/**
 * Either source is enough. An empty object counts as wanted too, since just its presence is
 * tested.
 */
const useIsRatingWanted = () =>
  useAppRatingModalStore(({ customData, ratingModalData }) => Boolean(customData ?? ratingModalData));
const useHasFocusNudge = () => useFocusNudgeStore(({ showFocusNudge }) => Boolean(showFocusNudge));
const useHasNudge = () => useBottomSheetModalNudgeStore(({ bottomSheetNudgeData }) => bottomSheetNudgeData !== null);
const useHasSuggestions = () => useATCBottomSheetStore(({ showAtcBottomSheet }) => showAtcBottomSheet);

export const mounts: IMounts = {
  AnimationOverlay: lazyOverlay(useHasAnimation, () =>
    import('./animation-overlay').then(({ AnimationOverlay }) => AnimationOverlay),
  ),
  AppRatingContainer: lazyOverlay(useIsRatingWanted, () =>
    import('./app-rating').then(({ AppRatingContainer }) => AppRatingContainer),
  ),
  ATCBottomSheetContainer: lazyOverlay(useHasSuggestions, () =>
    import('./suggestion-sheet').then(({ ATCBottomSheetContainer }) => ATCBottomSheetContainer),
  ),
  // Imported at the top and handed over without a condition, so its code loads together with this
  // module.
  BottomIslandContainer: () => BottomIslandContainer,
  BottomSheetNudgeContainer: lazyOverlay(useHasNudge, () =>
    import('./bottom-sheet-nudge').then(({ BottomSheetNudgeContainer }) => BottomSheetNudgeContainer),
  ),
  FocusOverlay: lazyOverlay(useHasFocusNudge, () => import('./focus').then(({ FocusOverlay }) => FocusOverlay)),
  GenericBottomSheet: lazyOverlay(useIsSheetOpen, () =>
    import('./generic-bottom-sheet').then(({ GenericBottomSheet }) => GenericBottomSheet),
  ),
};
