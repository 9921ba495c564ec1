export { CloseIcon as default } from './CloseIcon';
