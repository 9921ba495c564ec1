export { ErrorModal as default } from './ErrorModal';
