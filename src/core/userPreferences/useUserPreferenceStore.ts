import { create } from 'zustand';

/** What the customer chose, by the name of the request header that tells the back end. */
interface IUserPreference {
  /** Language code, such as "en" or "hi". */
  tllang?: string;
  /** Preferences of the consultations. */
  so?: { language?: string; category?: string };
  [header: string]: unknown;
}

interface IUserPreferenceStore {
  userPreference: IUserPreference;
  setUserPreference: (userPreference: IUserPreference) => void;
  setUserSOPreference: (so: IUserPreference['so']) => void;
}

export const useUserPreferenceStore = create<IUserPreferenceStore>((set) => ({
  userPreference: {},
  setUserPreference: (userPreference) => set({ userPreference }),
  setUserSOPreference: (so) => set((state) => ({ userPreference: { ...state.userPreference, so } })),
}));
