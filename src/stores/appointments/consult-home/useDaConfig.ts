/*
 * Fetches the configuration into a zustand store that every user of the hook shares.
 * `fetchDAConfig` reads the store first and asks the back end only while the configuration there
 * is empty, so a failed attempt can be repeated by calling it again.
 */
import { isEmptyObject } from 'es-toolkit';
import { create } from 'zustand';

import { API_URL } from '@/config/apiUrl';
import { fetchResource, type IAnswer } from '@/core/http';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { type DaConfig, daConfig as daConfigShape } from './records';

interface IDaConfigStore {
  daConfig: DaConfig;
  /** Stays set until an answer has brought the configuration. */
  isDaConfigDataLoading: boolean;
  updateDaConfig: (daConfig: DaConfig) => void;
  setIsDaConfigDataLoading: (isLoading: boolean) => void;
}

export const useDaConfigStore = create<IDaConfigStore>((set) => ({
  daConfig: {},
  isDaConfigDataLoading: false,
  updateDaConfig: (daConfig) => set({ daConfig }),
  setIsDaConfigDataLoading: (isDaConfigDataLoading) => set({ isDaConfigDataLoading }),
}));

async function fetchDAConfig(): Promise<{ staticData: IAnswer } | undefined> {
  const { daConfig, updateDaConfig, setIsDaConfigDataLoading } = useDaConfigStore.getState();
  // Undefined here means that the configuration is already in the store; a call that throws also
  // gives undefined.
  if (!isEmptyObject(daConfig)) return undefined;
  setIsDaConfigDataLoading(true);
  try {
    const staticData = await fetchResource(API_URL.DA_CONFIG);
    // An answer that reports an error leaves the store's configuration untouched and the loading
    // flag set, yet is still returned to the caller.
    const found = staticData.isError ? undefined : daConfigShape(staticData.data);
    if (found) {
      updateDaConfig(found);
      setIsDaConfigDataLoading(false);
    }
    return { staticData };
  } catch (error) {
    apiErrorToastAndEvent({ error });
    return undefined;
  }
}

/**
 * Built once outside the hook, so its identity stays the same between drawings and it can stand in
 * dependency lists.
 */
const ACTIONS = { fetchDAConfig };

/** The texts and settings of the consultations. They are the same for everybody, and fetched once in a run. */
export function useDaConfig() {
  const { daConfig, isDaConfigDataLoading } = useDaConfigStore();
  return [{ daConfig, isDaConfigDataLoading }, ACTIONS] as const;
}
