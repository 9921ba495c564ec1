/** What builds with a gallery offer to the checks: see BaseApp/gallery/testBridge.ts. */
declare const testBridge: {
  isLaunched: () => boolean;
  goTo: (route: string, params?: object) => void;
  logIn: (details: { phoneNumber: string; otp: string }) => Promise<void>;
  logoutUser: () => Promise<boolean>;
  queryCache: Record<'getQueryCache' | 'getMutationCache', () => { getAll: () => unknown[] }>;
  takeDrawn: () => string[];
};
