import { create } from 'zustand';

export interface AppPresenceEntry {
  isAppSupported: boolean;
  /** The phone has been asked. */
  presenceChecked: boolean;
}

type Setter = 'setCredAppPresence' | 'setPhonepeAppPresence' | 'setGpayAppPresence' | 'setPaytmAppPresence';
type IAppPresenceStore = Record<'cred' | 'phonepe' | 'gpay' | 'paytm', AppPresenceEntry> &
  Record<Setter, (entry: AppPresenceEntry) => void>;

const UNCHECKED: AppPresenceEntry = { isAppSupported: false, presenceChecked: false };

/** Which payment apps are on this phone. */
export const useAppPresenceStore = create<IAppPresenceStore>((set) => ({
  cred: UNCHECKED,
  phonepe: UNCHECKED,
  gpay: UNCHECKED,
  paytm: UNCHECKED,
  setCredAppPresence: (cred) => set({ cred }),
  setPhonepeAppPresence: (phonepe) => set({ phonepe }),
  setGpayAppPresence: (gpay) => set({ gpay }),
  setPaytmAppPresence: (paytm) => set({ paytm }),
}));
