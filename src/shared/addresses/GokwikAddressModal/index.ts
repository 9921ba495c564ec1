export { GokwikAddressModal } from './GokwikAddressModal';
export { GokwikAddressModalWrapper } from './GokwikAddressModalWrapper';
