export { type IRechargeOption, rechargeOption } from './rechargeOption';
export { clearWalletPoints, fetchWalletPoints, useWalletBalance } from './walletBalance';
