import { lazyOverlay } from '@/core/lazy';
import { useAnimationOverlayStore, useGenericBottomSheetStore } from '@/stores/overlays';
import { useATCBottomSheetStore } from '@/stores/suggestions';

import type { IMounts } from '../root/mounts';
import { BottomIslandContainer } from './bottom-island';

const useHasAnimation = () => useAnimationOverlayStore(({ animationData }) => animationData !== null);
const useIsSheetOpen = () => useGenericBottomSheetStore(({ bottomSheetData }) => Boolean(bottomSheetData?.isEnable));
const useHasSuggestions = () => useATCBottomSheetStore(({ showAtcBottomSheet }) => showAtcBottomSheet);

export const mounts: IMounts = {
  AnimationOverlay: lazyOverlay(useHasAnimation, () =>
    import('./animation-overlay').then(({ AnimationOverlay }) => AnimationOverlay),
  ),
  ATCBottomSheetContainer: lazyOverlay(useHasSuggestions, () =>
    import('./suggestion-sheet').then(({ ATCBottomSheetContainer }) => ATCBottomSheetContainer),
  ),
  BottomIslandContainer: () => BottomIslandContainer,
  GenericBottomSheet: lazyOverlay(useIsSheetOpen, () =>
    import('./generic-bottom-sheet').then(({ GenericBottomSheet }) => GenericBottomSheet),
  ),
};
