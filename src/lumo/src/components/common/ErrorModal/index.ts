export { ErrorModal as default, type IErrorModalProps } from './ErrorModal';
