/*
 * Holds three route names, each "" at first and each changed by a setter that leaves the other two
 * alone. Setting the current name therefore does not move the old one to `previousScreenName`:
 * whoever needs both sets both.
 */
import { create } from 'zustand';

interface ICurrentScreenStore {
  /** Route names; "" until there is one. */
  currentScreenName: string;
  previousScreenName: string;
  bottomTabInitialRoute: string;
  setCurrentScreen: (name: string) => void;
  setPreviousScreen: (name: string) => void;
  setBottomTabInitialRoute: (name: string) => void;
}

export const useCurrentScreen = create<ICurrentScreenStore>((set) => ({
  currentScreenName: '',
  previousScreenName: '',
  bottomTabInitialRoute: '',
  setCurrentScreen: (currentScreenName) => set({ currentScreenName }),
  setPreviousScreen: (previousScreenName) => set({ previousScreenName }),
  setBottomTabInitialRoute: (bottomTabInitialRoute) => set({ bottomTabInitialRoute }),
}));
