export { ModalInput, type IModalInputProps } from './ModalInput';
