export { AccountAddress, type IAccountAddressProps } from './AccountAddress';
export { CartAddress, type ICartAddressProps } from './CartAddress';
