export { type ITransactionEntry, transactionEntry } from './shape';
export { WalletTransaction } from './WalletTransaction';
export { WalletTransactionItem } from './WalletTransactionItem';
