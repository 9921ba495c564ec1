export { WalletInfoBanner } from './WalletInfoBanner';
