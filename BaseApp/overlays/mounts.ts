import { lazyOverlay } from '@/core/lazy';
import { useGenericBottomSheetStore } from '@/stores/overlays';

import type { IMounts } from '../root/mounts';
import { BottomIslandContainer } from './bottom-island';

const useIsSheetOpen = () => useGenericBottomSheetStore(({ bottomSheetData }) => Boolean(bottomSheetData?.isEnable));

export const mounts: IMounts = {
  BottomIslandContainer: () => BottomIslandContainer,
  GenericBottomSheet: lazyOverlay(useIsSheetOpen, () =>
    import('./generic-bottom-sheet').then(({ GenericBottomSheet }) => GenericBottomSheet),
  ),
};
