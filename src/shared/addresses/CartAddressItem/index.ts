export { CartAddressItem, type ICartAddressItemProp } from './CartAddressItem';
export { CartAddressItemAppShell } from './CartAddressItemAppShell';
export { CartAddressItemPayment } from './CartAddressItemPayment';
export type { IAddressParams } from './strip';
