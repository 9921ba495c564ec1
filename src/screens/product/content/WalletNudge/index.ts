export { walletNudge } from './shape';
export { WalletNudge } from './WalletNudge';
