export { GokwikAddressModal } from './GokwikAddressModal';
export { GokwikAddressModalWrapper, type IGokwikAddressModalWrapperProps } from './GokwikAddressModalWrapper';
