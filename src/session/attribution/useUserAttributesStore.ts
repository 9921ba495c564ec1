import AsyncStorage from '@react-native-async-storage/async-storage';
import { isPlainObject } from 'es-toolkit';
import { create } from 'zustand';
import { persist, type PersistStorage } from 'zustand/middleware';

import { logError } from '@/core/errors/logError';
import { parseStoredJson } from '@/core/storage/parseStoredJson';

import { whenCustomerLeaves } from '../customer';

type Fields = Readonly<Record<string, unknown>>;

/** What the back end is told about this phone and the campaign that brought the customer. */
interface IUserAttributes {
  /** "utm_source" of the last campaign link. */
  utmSource: string;
  /** The campaign parameters of that link. */
  params: Fields;
  /** The back end knows the parameters, the push token and the device as they stand here. */
  isParamSynced: boolean;
  fcmToken: string | null;
  deviceInfo: Fields;
  /** What the last run stored is in force, or couldn't be had. */
  _hasHydrated: boolean;
}

interface IUserAttributesStore extends IUserAttributes {
  setUtmSource: (utmSource: string) => void;
  setParams: (params: Fields) => void;
  setIsParamSynced: (isParamSynced: boolean) => void;
  setFcmToken: (fcmToken: string | null) => void;
  setDeviceInfo: (deviceInfo: Fields) => void;
  setHasHydrated: (hasHydrated: boolean) => void;
}

/** No operation rejects: at worst this run forgets its attributes, and the next one gathers them again. */
const storage: PersistStorage<Partial<IUserAttributes>> = {
  async getItem(name) {
    try {
      const record = parseStoredJson(name, await AsyncStorage.getItem(name));
      return isPlainObject(record) && isPlainObject(record.state) ? { state: record.state } : null;
    } catch (error) {
      logError(error, { context: 'restoreUserAttributes' });
      return null;
    }
  },
  async setItem(name, record) {
    // Before the restore these are start values, and would replace what is stored.
    if (!record.state._hasHydrated) return;
    try {
      await AsyncStorage.setItem(name, JSON.stringify(record));
    } catch (error) {
      logError(error, { context: 'storeUserAttributes' });
    }
  },
  removeItem: (name) => AsyncStorage.removeItem(name),
};

export const useUserAttributesStore = create<IUserAttributesStore>()(
  persist(
    (set) => ({
      utmSource: '',
      params: {},
      isParamSynced: false,
      fcmToken: null,
      deviceInfo: {},
      _hasHydrated: false,
      setUtmSource: (utmSource) => set({ utmSource }),
      setParams: (params) => set({ params }),
      setIsParamSynced: (isParamSynced) => set({ isParamSynced }),
      setFcmToken: (fcmToken) => set({ fcmToken }),
      setDeviceInfo: (deviceInfo) => set({ deviceInfo }),
      setHasHydrated: (_hasHydrated) => set({ _hasHydrated }),
    }),
    {
      name: 'deep_link_params',
      storage,
      skipHydration: true,
      // A start that stopped waiting goes on with what it gathered itself.
      merge: (stored, current) => (current._hasHydrated ? current : { ...current, ...(stored as object | undefined) }),
      onRehydrateStorage: () => () => useUserAttributesStore.getState().setHasHydrated(true),
    },
  ),
);

/** Called at start. The launch waits until `_hasHydrated` is true. */
export async function startUserAttributes(): Promise<void> {
  // The back end keeps them with the customer, so the next one's have to be sent. Nobody waits until that is stored.
  whenCustomerLeaves(() => {
    useUserAttributesStore.getState().setIsParamSynced(false);
  });
  await useUserAttributesStore.persist.rehydrate();
}
