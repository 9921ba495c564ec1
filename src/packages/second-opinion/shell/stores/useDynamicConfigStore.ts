import { create } from 'zustand';

import type { DynamicConfig } from '../data/config';

interface IDynamicConfigStore {
  dynamicConfig?: DynamicConfig;
  setDynamicConfig: (config: DynamicConfig) => void;
}

export const useDynamicConfigStore = create<IDynamicConfigStore>((set) => ({
  setDynamicConfig: (dynamicConfig) => set({ dynamicConfig }),
}));

/** `useDynamicConfigStore(getConfig)` */
export const getConfig = (state: IDynamicConfigStore) => state.dynamicConfig;
