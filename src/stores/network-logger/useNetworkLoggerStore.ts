import AsyncStorage from '@react-native-async-storage/async-storage';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

import { BRAND_CONFIG } from '@/config/brand';
import { showToast } from '@/core/toast';

interface INetworkLoggerStore {
  enableNetworkLogger: boolean;
  setEnableNetworkLogger: (enableNetworkLogger: boolean) => void;
}

/** Whether a developer wants to see the requests. Builds without `ENABLE_NETWORK_LOGGING` show them to nobody. */
export const useNetworkLoggerStore = create<INetworkLoggerStore>()(
  persist(
    (set) => ({
      enableNetworkLogger: BRAND_CONFIG.ENABLE_NETWORK_LOGGING,
      setEnableNetworkLogger: (enableNetworkLogger) => set({ enableNetworkLogger }),
    }),
    // The overlay asks for what is stored when it first shows.
    { name: 'network_logger', storage: createJSONStorage(() => AsyncStorage), skipHydration: true },
  ),
);

/** What the very long press on the logo does. */
export function toggleNetworkLogger(): void {
  if (!BRAND_CONFIG.ENABLE_NETWORK_LOGGING) return;
  const { enableNetworkLogger, setEnableNetworkLogger } = useNetworkLoggerStore.getState();
  setEnableNetworkLogger(!enableNetworkLogger);
  showToast({ type: 'good', text1: `${enableNetworkLogger ? 'Disabling' : 'Enabling'} Network logging...` });
}
