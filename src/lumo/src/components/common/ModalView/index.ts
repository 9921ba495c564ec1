export { type IModalViewProps, ModalView as default } from './ModalView';
