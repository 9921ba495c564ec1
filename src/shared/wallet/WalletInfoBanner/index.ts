export { type IWalletInfoBannerProp, WalletInfoBanner } from './WalletInfoBanner';
