import type { IMounts } from '../root/mounts';
import { BottomIslandContainer } from './bottom-island';
import { GenericBottomSheet } from './generic-bottom-sheet';

export const mounts: IMounts = {
  BottomIslandContainer: () => BottomIslandContainer,
  GenericBottomSheet: () => GenericBottomSheet,
};
