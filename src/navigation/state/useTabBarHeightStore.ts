import { create } from 'zustand';

interface ITabBarHeightStore {
  /** Null until the tabs have shown. */
  tabBarHeight: number | null;
  setTabBarHeight: (tabBarHeight: number) => void;
}

/** Floating content keeps clear of the bottom bar with it. */
export const useTabBarHeightStore = create<ITabBarHeightStore>((set) => ({
  tabBarHeight: null,
  setTabBarHeight: (tabBarHeight) => set({ tabBarHeight }),
}));
