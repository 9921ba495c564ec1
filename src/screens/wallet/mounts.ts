/*
 * Hands out the payment provider through a function that returns the component itself.
 */
import { WalletPaymentProvider } from './WalletPaymentContext';

export const mounts = { WalletPaymentProvider: () => WalletPaymentProvider };
