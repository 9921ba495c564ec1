import { lazyOverlay } from '@/core/lazy';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { useATCBottomSheetStore } from '@/stores/suggestions';

import type { IMounts } from '../root/mounts';
import { BottomIslandContainer } from './bottom-island';

const useIsSheetOpen = () => useGenericBottomSheetStore(({ bottomSheetData }) => Boolean(bottomSheetData?.isEnable));
const useHasSuggestions = () => useATCBottomSheetStore(({ showAtcBottomSheet }) => showAtcBottomSheet);

export const mounts: IMounts = {
  ATCBottomSheetContainer: lazyOverlay(useHasSuggestions, () =>
    import('./suggestion-sheet').then(({ ATCBottomSheetContainer }) => ATCBottomSheetContainer),
  ),
  BottomIslandContainer: () => BottomIslandContainer,
  GenericBottomSheet: lazyOverlay(useIsSheetOpen, () =>
    import('./generic-bottom-sheet').then(({ GenericBottomSheet }) => GenericBottomSheet),
  ),
};
