import type { IMounts } from '../root/mounts';
import { GenericBottomSheet } from './generic-bottom-sheet';

export const mounts: IMounts = { GenericBottomSheet: () => GenericBottomSheet };
