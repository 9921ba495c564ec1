import { isEqual } from 'es-toolkit';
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
export const useAppPresenceStore = create<IAppPresenceStore>((set) => {
  // The phone is asked before each payment, and mostly says the same: that is nothing to draw the cart for.
  const setterOf = (app: 'cred' | 'phonepe' | 'gpay' | 'paytm') => (entry: AppPresenceEntry) =>
    set((held) => (isEqual(held[app], entry) ? held : { [app]: entry }));
  return {
    cred: UNCHECKED,
    phonepe: UNCHECKED,
    gpay: UNCHECKED,
    paytm: UNCHECKED,
    setCredAppPresence: setterOf('cred'),
    setPhonepeAppPresence: setterOf('phonepe'),
    setGpayAppPresence: setterOf('gpay'),
    setPaytmAppPresence: setterOf('paytm'),
  };
});
