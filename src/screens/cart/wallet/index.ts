export { WalletCallout } from './WalletCallout';
