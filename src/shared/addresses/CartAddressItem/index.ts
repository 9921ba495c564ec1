export { CartAddressItem, type ICartAddressItemProp } from './CartAddressItem';
export { CartAddressItemAppShell } from './CartAddressItemAppShell';
export { CartAddressItemPayment, type ICartAddressItemPaymentProp } from './CartAddressItemPayment';
export { LocationIcon } from './icons';
export type { IAddressParams } from './strip';
