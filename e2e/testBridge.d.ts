/** What builds with a gallery offer to the checks: see BaseApp/gallery/testBridge.ts. */
declare const testBridge: {
  isLaunched: () => boolean;
  isOneClickOffered: () => boolean;
  goTo: (route: string, params?: object) => void;
  /** The phone hands the running app a link. */
  openLink: (url: string) => void;
  currentRoute: () => string | undefined;
  /** Of the customer; empty for a guest. */
  phoneNumber: () => string;
  servedRoutes: () => string[];
  /** Since the launch, however briefly. */
  enteredRoutes: () => string[];
  logIn: (details: { phoneNumber: string; otp: string }) => Promise<void>;
  logoutUser: () => Promise<boolean>;
  queryCache: Record<'getQueryCache' | 'getMutationCache', () => { getAll: () => unknown[] }>;
  /** In place of the phone's notifications. */
  reminders: {
    scheduled: () => { id: string; title: string; at: number }[];
    setAllowed: (isAllowed: boolean) => void;
    press: (id: string, button?: string) => void;
  };
  /** What the product analytics has been told since the last call. */
  takeEvents: () => unknown[];
  takeDrawn: () => string[];
};
