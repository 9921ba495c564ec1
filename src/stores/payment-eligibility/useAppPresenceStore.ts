import { create } from 'zustand';

interface IAppPresence {
  isAppSupported: boolean;
  /** The phone has been asked. */
  presenceChecked: boolean;
}

const UNCHECKED: IAppPresence = { isAppSupported: false, presenceChecked: false };

/** Which payment apps are on this phone. */
export const useAppPresenceStore = create<Record<'cred' | 'phonepe' | 'gpay' | 'paytm', IAppPresence>>(() => ({
  cred: UNCHECKED,
  phonepe: UNCHECKED,
  gpay: UNCHECKED,
  paytm: UNCHECKED,
}));
