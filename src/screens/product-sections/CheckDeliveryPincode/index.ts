export { CheckDeliveryPincode as default, type ICheckDeliveryPincodeProps } from './CheckDeliveryPincode';
