export { type ITransactionEntry, transactionEntry } from './shape';
export { WalletTransaction, WalletTransaction as default } from './WalletTransaction';
export { WalletTransactionItem } from './WalletTransactionItem';
