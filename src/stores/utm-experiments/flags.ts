import { isPlainObject } from 'es-toolkit';
import { create } from 'zustand';

export const EXPERIMENTS_FEATURE_FLAGS = { APP_CONTACT_SYNC_BOTTOM_SHEET: 'APP_CONTACT_SYNC_BOTTOM_SHEET' } as const;

interface IFlag {
  enable: boolean;
}

interface IFlagsStore {
  /** What the back end switched on for the campaign that brought the customer. */
  flags: Readonly<Record<string, unknown>>;
  setFlags: (flags: IFlagsStore['flags']) => void;
}

export const useFlagsStore = create<IFlagsStore>((set) => ({ flags: {}, setFlags: (flags) => set({ flags }) }));

const readFlag = (flags: IFlagsStore['flags'], name: string): IFlag => {
  const flag = flags[name];
  return { enable: isPlainObject(flag) && flag.enable === true };
};

export const getFlag = (name: string): IFlag => readFlag(useFlagsStore.getState().flags, name);

export const useExperimentEnabled = (name: string): { flagEnabled: boolean } => ({
  flagEnabled: useFlagsStore(({ flags }) => readFlag(flags, name).enable),
});
