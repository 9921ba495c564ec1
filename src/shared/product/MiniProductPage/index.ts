export { MiniProductSheet, PreviewOnThisScreen } from './MiniProductSheet';
export type { IPreviewed } from './useMiniProductPageBottomSheet';
