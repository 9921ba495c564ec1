export type { IWalletCalloutProps } from './useWalletCallout';
export { WalletCallout } from './WalletCallout';
