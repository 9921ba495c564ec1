export { type ISimplePayModalProps, SimplePayModal as default } from './SimplePayModal';
