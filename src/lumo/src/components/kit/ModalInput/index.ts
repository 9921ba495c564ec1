export { ModalInput } from './ModalInput';
