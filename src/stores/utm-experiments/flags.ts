import { isEmptyObject } from 'es-toolkit';
import { useState } from 'react';
import { create } from 'zustand';

import { flag, openRecord, orElse } from '@/core/shape';

export const EXPERIMENTS_FEATURE_FLAGS = { APP_CONTACT_SYNC_BOTTOM_SHEET: 'APP_CONTACT_SYNC_BOTTOM_SHEET' } as const;

const flagEntry = openRecord({ enable: orElse(flag, false) });

interface IFlagsStore {
  /** What the back end switched on for the campaign that brought the customer. */
  flags: Readonly<Record<string, unknown>>;
  setFlags: (flags: IFlagsStore['flags']) => void;
}

export const useFlagsStore = create<IFlagsStore>((set) => ({ flags: {}, setFlags: (flags) => set({ flags }) }));

export const getFlag = (name: string) => flagEntry(useFlagsStore.getState().flags[name]) ?? { enable: false };

/** While no flags are known, what was last known of it holds. */
export function useExperimentEnabled(name: string): { flagEnabled: boolean } {
  const latest = useFlagsStore(({ flags }) => (isEmptyObject(flags) ? undefined : getFlag(name).enable));
  const [flagEnabled, setFlagEnabled] = useState(false);
  if (latest !== undefined && latest !== flagEnabled) setFlagEnabled(latest);
  return { flagEnabled };
}
