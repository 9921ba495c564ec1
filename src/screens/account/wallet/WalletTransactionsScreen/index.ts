export { WalletTransactionsScreen } from './WalletTransactionsScreen';
