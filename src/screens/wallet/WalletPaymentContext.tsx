import { noop } from 'es-toolkit';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';

interface IWalletPayment {
  /** A top-up has succeeded, and no top-up screen has asked for the new balance yet. */
  state: { isWalletPaymentSuccess: boolean };
  actions: { setIsWalletPaymentSuccess: (isSuccess: boolean) => void };
}

export const WalletPaymentContext = createContext<IWalletPayment>({
  state: { isWalletPaymentSuccess: false },
  actions: { setIsWalletPaymentSuccess: noop },
});

export function WalletPaymentProvider({ children }: { children?: ReactNode }) {
  const [isWalletPaymentSuccess, setIsWalletPaymentSuccess] = useState(false);
  useEffect(() => whenCustomerLeaves(() => setIsWalletPaymentSuccess(false)), []);
  const value = { state: { isWalletPaymentSuccess }, actions: { setIsWalletPaymentSuccess } };
  return <WalletPaymentContext value={value}>{children}</WalletPaymentContext>;
}

export const useWalletPaymentContext = (): IWalletPayment => use(WalletPaymentContext);
