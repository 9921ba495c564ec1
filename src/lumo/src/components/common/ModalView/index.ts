export { ModalView as default } from './ModalView';
