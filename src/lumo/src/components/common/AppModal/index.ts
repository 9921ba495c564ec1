export { AppModal as default, type IBottomSheetProps } from './AppModal';
export { ModalTurnsProvider } from './modalTurns';
export { useIsScreenInFront } from './useIsScreenInFront';
export { useModalsGone } from './useModalsGone';
