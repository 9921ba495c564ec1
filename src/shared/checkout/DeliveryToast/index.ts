export { DeliveryToast, type IDeliveryToastProps } from './DeliveryToast';
