export { type IRechargeOption, rechargeOption } from './rechargeOption';
export {
  clearDigitalWalletPoints,
  fetchChangedWallet,
  fetchDigitalWalletPoints,
  fetchWalletPoints,
  useWalletBalance,
} from './walletBalance';
