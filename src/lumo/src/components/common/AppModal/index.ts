export { AppModal as default, type IAppModalProps } from './AppModal';
export { ModalTurnsProvider } from './modalTurns';
