export { DeliveryToast } from './DeliveryToast';
