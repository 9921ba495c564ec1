export { type ITransactionEntry, transactionEntry, walletTransaction } from './shape';
export { type IWalletTransactionProps, WalletTransaction } from './WalletTransaction';
export { WalletTransactionItem } from './WalletTransactionItem';
