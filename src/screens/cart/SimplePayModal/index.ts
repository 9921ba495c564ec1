export { SimplePayModal as default } from './SimplePayModal';
