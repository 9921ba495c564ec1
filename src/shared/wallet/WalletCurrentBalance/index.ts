export { type IWalletCurrentBalanceProps, WalletCurrentBalance, walletCurrentBalance } from './WalletCurrentBalance';
