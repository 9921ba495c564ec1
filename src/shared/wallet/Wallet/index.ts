export { type IWalletProp, Wallet } from './Wallet';
