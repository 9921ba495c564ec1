export { WalletCurrentBalance } from './WalletCurrentBalance';
