export { type IRechargeOption, rechargeOption } from './rechargeOption';
export { clearWalletPoints, fetchDigitalWalletPoints, fetchWalletPoints, useWalletBalance } from './walletBalance';
