import { create } from 'zustand';

import type { IAppConfig } from './IAppConfig';

interface IAppConfigStore {
  /** Null until the launch has fetched it. */
  appConfig: IAppConfig | null;
  isLoadingAppConfig: boolean;
  /** True from the first fetch after the launch on, for the rest of the run. */
  isAppConfigFetching: boolean;
  setAppConfig: (appConfig: IAppConfig | null) => void;
  startFetchAppConfig: () => void;
  startRefetchingAppConfig: () => void;
}

export const useAppConfigStore = create<IAppConfigStore>((set) => ({
  appConfig: null,
  isLoadingAppConfig: false,
  isAppConfigFetching: false,
  setAppConfig: (appConfig) => set({ appConfig, isLoadingAppConfig: false }),
  startFetchAppConfig: () => set({ isLoadingAppConfig: true }),
  startRefetchingAppConfig: () => set({ isAppConfigFetching: true }),
}));

export const useAppConfig = (): IAppConfig | null => useAppConfigStore((state) => state.appConfig);
