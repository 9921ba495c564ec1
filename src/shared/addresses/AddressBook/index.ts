export { AccountAddress } from './AccountAddress';
export { CartAddress } from './CartAddress';
