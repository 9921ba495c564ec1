export { CheckDeliveryPincode as default } from './CheckDeliveryPincode';
